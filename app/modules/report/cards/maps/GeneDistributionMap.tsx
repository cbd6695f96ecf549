import { StyleSheet, Text, View } from 'react-native';
import { FONT_LIGHT_BLACK, fonts } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import type { ColorGradation, ProvinceDistribution } from '@/modules/ancestor/map/bands';
import { Map as ProvinceMap } from '@/modules/ancestor/map/Map';

export interface GeneDistribution {
  provinceDistributionList?: (Pick<ProvinceDistribution, 'name' | 'provinceGradation'> & {
    /** How many people. */
    provinceResult: number | string;
  })[];
  colorGradationList?: ColorGradation[];
}

interface Props extends GeneDistribution {
  legendHeight?: number;
}

const { width } = screenMetrics.window;

/** How many people of each province share genes with the person. */
export const GeneDistributionMap = ({
  provinceDistributionList,
  colorGradationList = [],
  legendHeight = 100,
}: Props) => {
  const blocks = [...colorGradationList].reverse();
  return (
    <View style={styles.block}>
      <ProvinceMap
        scene="card"
        compatibleMode
        mapData={provinceDistributionList}
        legend={colorGradationList}
        legendType="number"
        showLegend={false}
        showRegionName={false}
        // The lowest part belongs to the person's name.
        baseHeight={208}
      />
      {blocks.length > 0 && (
        <View style={styles.legend}>
          <View style={[styles.numbers, { paddingVertical: legendHeight / blocks.length / 2 }]}>
            {blocks.slice(1).map(({ gradation, max }) => (
              <Text key={gradation} allowFontScaling={false} style={styles.number}>
                {max}
              </Text>
            ))}
          </View>
          <View style={styles.colors}>
            {blocks.map(({ gradation, color }) => (
              <View key={gradation} style={[styles.color, { backgroundColor: color }]} />
            ))}
          </View>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { width, height: (width * 244) / 375 },
  legend: { position: 'absolute', right: 20, bottom: 74, height: 79, flexDirection: 'row', gap: 4 },
  numbers: { justifyContent: 'space-between', alignItems: 'flex-end' },
  number: { ...fonts.regular, fontSize: 10, lineHeight: 12, color: FONT_LIGHT_BLACK },
  colors: { width: 6, borderRadius: 3, overflow: 'hidden' },
  color: { flex: 1 },
});
