import { StyleSheet, Text, View } from 'react-native';
import { FONT_LIGHT_BLACK, fonts } from '@/components/tokens';
import type { ColorGradation } from './bands';

export type LegendType = 'number' | 'proportion';

interface Props {
  /** In ascending order. */
  bands: ColorGradation[];
  type: LegendType;
  width: number;
}

/** The colours of the map side by side, each number under the border between two of them. */
export const Legend = ({ bands, type, width }: Props) => (
  <View style={styles.legend}>
    <View style={[styles.blocks, { width }]}>
      {bands.map(({ gradation, color }) => (
        <View key={gradation} style={[styles.block, { backgroundColor: color }]} />
      ))}
    </View>
    {type === 'proportion' ? (
      <View style={[styles.ends, { width }]}>
        <Text style={styles.text}>占比较小</Text>
        <Text style={styles.text}>占比较大</Text>
      </View>
    ) : (
      bands.length > 1 && (
        <View style={[styles.numbers, { width: (width * (bands.length - 1)) / bands.length }]}>
          {bands.slice(0, -1).map(({ gradation, max }) => (
            <Text key={gradation} style={[styles.text, styles.number]}>
              {max}
            </Text>
          ))}
        </View>
      )
    )}
  </View>
);

const styles = StyleSheet.create({
  legend: { alignItems: 'center' },
  blocks: {
    flexDirection: 'row',
    height: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#00000019',
    borderRadius: 2,
    overflow: 'hidden',
  },
  block: { flex: 1 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  numbers: { flexDirection: 'row', marginTop: 4 },
  number: { flex: 1, textAlign: 'center' },
  text: { ...fonts.regular, fontSize: 10, color: FONT_LIGHT_BLACK },
});
