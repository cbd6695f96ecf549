import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { FONT_LIGHT_BLACK, fonts, PURE_WHITE } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { colorConfig } from './colorConfig';

interface Props {
  index: number;
  onChange: (index: number) => void;
}

const { width } = screenMetrics.window;
const size = 40;
const gap = width <= 375 ? 15 : 22;
const inRow = Math.floor((width - 100) / (size + gap)) + 1;

export const ColorChoice = ({ index: chosen, onChange }: Props) => (
  <View accessibilityRole="radiogroup" accessibilityLabel="选择颜色" style={styles.choice}>
    <Text style={styles.label}>选择颜色</Text>
    {colorConfig.map((colors, index) => (
      <Pressable
        key={index}
        accessibilityRole="radio"
        accessibilityLabel={`颜色${index + 1}`}
        aria-checked={index === chosen}
        onPress={() => onChange(index)}
      >
        <LinearGradient
          colors={colors}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.swatch}
        >
          {index === chosen && <IconFont name="ic_20_check" size={20} color={PURE_WHITE} />}
        </LinearGradient>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    columnGap: gap,
    rowGap: 15,
    width: inRow * (size + gap) - gap,
  },
  label: { ...fonts.regular, width: '100%', fontSize: 14, color: FONT_LIGHT_BLACK },
  swatch: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
  },
});
