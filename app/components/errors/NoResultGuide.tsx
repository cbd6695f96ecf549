import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { STANDARD_PRODUCT_V5_V } from '@/core/products/products';
import { getBarcodeByCapSelector, getDetectionSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { FullButton } from '../FullButton';
import { radii } from '../tokens';
import { GuidePage } from './GuidePage';
import { usePurchase } from './usePurchase';

const features = {
  'generelation/list': {
    name: '基因寻亲',
    explanation:
      '您当前购买的「{productName}」的检测范围仅为 Y 染色体，而「基因寻亲」是需要其他检测服务才能计算亲缘关系结果。',
    colors: ['#5AD7F0', '#2891F5'] as const,
  },
};

interface Props {
  routeName: keyof typeof features;
  currentPerson?: object;
}

/** For a person whose only test reads nothing but the Y chromosome. */
export const NoResultGuide = ({ routeName, currentPerson }: Props) => {
  const { name, explanation, colors } = features[routeName];
  const productName = useAppSelector((state) => {
    const barcode = getBarcodeByCapSelector(state, 'accurate-trace');
    return getDetectionSelector(barcode, state)?.product.name ?? '';
  });
  const { buy, isWaiting } = usePurchase({
    tag: STANDARD_PRODUCT_V5_V,
    addressOf: (id) =>
      `/buy/${encodeURIComponent(id)}/order?skuCount=1&channel=ancestry_guide_repurchase`,
    purpose: { pageTitle: name, purpose: '选择购买产品', text: '去购买' },
    currentPerson,
  });
  return (
    <GuidePage
      drawing="NoRelatives"
      title={`暂无「${name}」结果`}
      sections={[
        {
          heading: '为什么没有结果',
          text: explanation.replace('{productName}', () => productName),
        },
        {
          heading: '如何获取检测结果',
          text: `你现在可以选择无需重新采集唾液的方式，直接购买基因检测，即可查看「${name}」的结果。`,
        },
      ]}
    >
      <LinearGradient
        colors={colors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.gradient}
      >
        <FullButton handlePress={buy} loading={isWaiting} style={styles.button}>
          去购买
        </FullButton>
      </LinearGradient>
    </GuidePage>
  );
};

const styles = StyleSheet.create({
  gradient: { alignSelf: 'stretch', borderRadius: radii.button },
  button: { backgroundColor: 'transparent' },
});
