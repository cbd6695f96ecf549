import { useEffect, useRef } from 'react';
import { gotoProductUpgrade } from '@/components/productUpgrade';
import { alertService } from '@/core/overlays/alertService';
import { fetchGeneOriginShouldUpgrade } from '../api/home';

/** Lets through what the barcode's product includes, and offers the upgrade for the rest. */
export const useUpgradeGate = (barcode: string) => {
  const shouldUpgrade = useRef(false);
  useEffect(() => {
    fetchGeneOriginShouldUpgrade(barcode, 'ancestry', 'GENE_RELATIONSHIP_DISTRIBUTION').then(
      ({ data }) => {
        shouldUpgrade.current = data?.result === true;
      },
      () => {},
    );
  }, [barcode]);

  return (go: () => void) => {
    if (!shouldUpgrade.current) return go();
    alertService.alert('', '“基因寻亲”详情，暂时只对检测了完整版基因检测的用户开放。', [
      { text: '取消' },
      { text: '去升级', onPress: () => gotoProductUpgrade() },
    ]);
  };
};
