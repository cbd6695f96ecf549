import { StyleSheet, Text, View } from 'react-native';
import { Donut } from '@/components/Donut';
import { fonts, PURE_WHITE } from '@/components/tokens';

/** How many people have a gene, as a ring. */
export const Chart = ({ ratio }: { ratio: number }) => {
  const share = Math.round(ratio);
  return (
    <View style={styles.chart}>
      <Donut
        size={40}
        innerRadius={10}
        slices={[
          { value: share, color: 'rgba(255, 255, 255, 0.9)' },
          { value: 100 - share, color: 'rgba(255, 255, 255, 0.2)' },
        ]}
      />
      <View>
        <Text style={styles.share}>{share}%</Text>
        <Text style={styles.text}>的人拥有该基因</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 20 },
  share: { ...fonts.semibold, fontSize: 20, lineHeight: 26, color: PURE_WHITE },
  text: { ...fonts.regular, fontSize: 12, lineHeight: 18, color: 'rgba(255, 255, 255, 0.9)' },
});
