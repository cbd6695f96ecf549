import { LinearGradient } from 'expo-linear-gradient';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ACTION_BLUE, ARROW_GREY, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { ProductList } from './ProductList';
import type { SkinCareStep } from './types';

interface Props {
  list: SkinCareStep[];
  activeTab: number;
  changeTab: (index: number) => void;
}

/** The steps of the daily care, each with its first products. */
export const RecommendProduct = ({ list, activeTab, changeTab }: Props) => (
  <View>
    <View>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        contentContainerStyle={styles.tabs}
      >
        {list.map(({ id, icon, checkedIcon, step, categoryName }, index) => {
          const isActive = index === activeTab;
          return (
            <Pressable
              key={id}
              accessibilityRole="tab"
              aria-selected={isActive}
              onPress={() => changeTab(index)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <Image
                accessible={false}
                source={{ uri: isActive ? checkedIcon : icon }}
                style={styles.icon}
              />
              <Text style={[textStyles.note, isActive && styles.activeText]}>第{step}步</Text>
              <Text style={[styles.name, isActive && styles.activeText]}>{categoryName}</Text>
            </Pressable>
          );
        })}
      </ScrollView>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', PURE_WHITE]}
        start={{ x: 0, y: 0 }}
        end={{ x: 0.6, y: 0 }}
        style={styles.cover}
      >
        <IconFont name="ic_20_arrow" size={16} color={ARROW_GREY} />
      </LinearGradient>
    </View>
    {list[activeTab] && <ProductList product={list[activeTab]} hasLastRowBorder={false} />}
  </View>
);

const styles = StyleSheet.create({
  tabs: { paddingRight: 40 },
  tab: {
    alignItems: 'center',
    width: 76,
    paddingVertical: spacing.sm,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: ACTION_BLUE },
  icon: { width: 32, height: 32 },
  name: textStyles.secondary,
  activeText: { color: ACTION_BLUE },
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: 40,
    pointerEvents: 'none',
  },
});
