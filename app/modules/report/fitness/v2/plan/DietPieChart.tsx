import { StyleSheet, Text, View } from 'react-native';
import { Donut } from '@/components/Donut';
import { textStyles } from '@/components/tokens';
import type { DietPlateItem } from './types';

interface Props {
  list: DietPlateItem[];
  size: number;
  innerRadius: number;
  calorie?: number;
}

/** The food groups' shares of the plate, around what may be eaten in a day. */
export const DietPieChart = ({ list, size, innerRadius, calorie }: Props) => (
  <View style={{ width: size, height: size }}>
    <Donut
      size={size}
      innerRadius={innerRadius}
      gap={0.02}
      slices={list.map(({ ratio = 0, color }) => ({ value: ratio, color }))}
    />
    <View style={[StyleSheet.absoluteFill, styles.middle]}>
      <Text allowFontScaling={false} style={textStyles.note}>
        每日摄入
      </Text>
      <Text allowFontScaling={false} style={textStyles.headline}>
        {calorie}
      </Text>
      <Text allowFontScaling={false} style={textStyles.note}>
        Kcal
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
});
