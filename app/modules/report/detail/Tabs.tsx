import { Pressable, StyleSheet, Text, View } from 'react-native';
import { fonts, LIGHT_BLUE, PURE_WHITE, textStyles } from '@/components/tokens';

interface Props {
  list: { text: string }[];
  currentTabIndex: number;
  colorSelected?: string;
  changeSelectedTab: (index: number) => void;
}

/** Equal tabs side by side; the caller says which one is selected. */
export const Tabs = ({
  list,
  currentTabIndex,
  colorSelected = LIGHT_BLUE,
  changeSelectedTab,
}: Props) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {list.map(({ text }, index) => {
      const isSelected = index === currentTabIndex;
      return (
        <Pressable
          key={text}
          accessibilityRole="tab"
          aria-selected={isSelected}
          onPress={() => changeSelectedTab(index)}
          style={[styles.tab, isSelected && { borderBottomColor: colorSelected }]}
        >
          <Text style={[styles.text, isSelected && [fonts.semibold, { color: colorSelected }]]}>
            {text}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: PURE_WHITE },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  text: textStyles.body,
});
