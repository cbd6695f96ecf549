import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { amountColors, fonts, spacing } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { GeographicalDistribution } from './GeographicalDistribution';
import { Map as ProvinceMap } from './Map';

const bounds = [3, 6, 10, 20, 50];
const bands = amountColors.map((color, index) => ({
  gradation: index + 1,
  color,
  min: index ? bounds[index - 1] : 1,
  max: bounds[index],
}));

const relatives = {
  浙江: 46,
  福建: 31,
  江苏: 24,
  上海: 18,
  山东: 15,
  广东: 12,
  河南: 11,
  四川: 9,
  安徽: 8,
  湖北: 8,
  湖南: 7,
  北京: 6,
  江西: 6,
  辽宁: 5,
  河北: 5,
  重庆: 4,
  台湾: 4,
  陕西: 3,
  黑龙江: 3,
  内蒙: 2,
  云南: 2,
  新疆: 1,
  海南: 1,
  香港: 1,
};
const rows = [
  ...Object.entries(relatives).map(([name, count], index) => ({
    name,
    code: index + 1,
    provinceResult: String(count),
    provinceGradation: bounds.findIndex((bound) => count <= bound) + 1,
    cityResult: {},
    cityCodeResult: {},
  })),
  { name: '未填写', code: -1, provinceResult: '37', provinceGradation: 0 },
  { name: '海外', code: -2, provinceResult: '2', provinceGradation: 0 },
];

const inZhejiang = ['杭州市', '宁波市', '温州市', '绍兴市', '台州市', '金华市', '嘉兴市'];
const inHangzhou = ['西湖区', '萧山区', '余杭区', '临安区', '富阳区'];
const parts = [...inZhejiang, ...inHangzhou].map((name, index) => ({
  name,
  provinceGradation: 5 - (index % 5),
}));

const areas = [
  ['100000', '中国'],
  ['330000', '浙江'],
  ['330100', '杭州'],
] as const;
const width = screenMetrics.window.width - 2 * spacing.lg;

/** For the gallery. */
export default function MapSamples() {
  const [index, setIndex] = useState(0);
  const [areaCode, areaName] = areas[index];
  return (
    <View style={styles.list}>
      <Text style={styles.title}>点一下省份</Text>
      <ProvinceMap
        silent={false}
        compatibleMode
        areaCode={areaCode}
        areaName={areaName}
        mapData={index ? parts : rows}
        legend={bands}
        renderWidth={width}
      />
      <FullButton type="emphasis" handlePress={() => setIndex((index + 1) % areas.length)}>
        {`换地图：${areas[(index + 1) % areas.length][1]}`}
      </FullButton>
      <Text style={styles.title}>分布卡片</Text>
      <GeographicalDistribution
        colorGradationList={bands}
        provinceDistributionList={rows}
        containerWidth={width + 40}
      />
      <Text style={styles.title}>卡片背景</Text>
      <ProvinceMap
        scene="card"
        compatibleMode
        mapData={rows}
        legend={bands}
        showRegionName={false}
        showLegend={false}
        renderWidth={width}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  title: { ...fonts.semibold, fontSize: 15 },
});
