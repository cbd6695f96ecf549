import { StyleSheet, View } from 'react-native';
import { spacing } from '@/components/tokens';
import type { CommodityModule } from '../types';
import { SkuCard } from './SkuCard';

/** The shop leaves out groups without commodities, to notice when nothing is left. */
export const hasCommodities = ({ commodities }: CommodityModule) => !!commodities?.length;

/** A group of commodities: tiles, one or two in a row. */
export const CommodityModules = ({ commodities = [] }: CommodityModule) => (
  <View style={styles.group}>
    {commodities.map((commodity) => {
      const { commodityId, width = 0, height = 0 } = commodity;
      return <SkuCard key={commodityId} {...commodity} imageSize={width ? height / width : 0} />;
    })}
  </View>
);

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.md,
    marginHorizontal: 20,
  },
});
