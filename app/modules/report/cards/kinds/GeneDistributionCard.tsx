import { StyleSheet, Text, View } from 'react-native';
import { fonts, PURE_WHITE, textStyles } from '@/components/tokens';
import { type GeneDistribution, GeneDistributionMap } from '../maps/GeneDistributionMap';
import { type BodyProps, CardBody, Description } from './CardBody';

const medals = [
  { color: '#ffc53d', text: '#7a4a00' },
  { color: '#d5dbe6', text: '#465062' },
  { color: '#e8a878', text: '#6b3410' },
];

/** The provinces in which most people share genes with the person. */
export const GeneDistributionCard = ({
  name,
  itemName,
  description,
  result,
  onClick,
}: BodyProps & { result?: GeneDistribution }) => (
  <CardBody
    header={<GeneDistributionMap {...result} legendHeight={100} />}
    title={name}
    itemName={itemName}
    onClick={onClick}
  >
    <Description>{description}</Description>
    <View style={styles.rows}>
      {result?.provinceDistributionList?.slice(0, medals.length).map((province, index) => (
        <View key={province.name} style={styles.row}>
          <View style={[styles.medal, { backgroundColor: medals[index].color }]}>
            <Text allowFontScaling={false} style={[styles.place, { color: medals[index].text }]}>
              {index + 1}
            </Text>
          </View>
          <Text style={styles.name}>{province.name}</Text>
          <Text style={styles.count}>{province.provinceResult}人</Text>
        </View>
      ))}
    </View>
  </CardBody>
);

const styles = StyleSheet.create({
  rows: { marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  medal: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: 'rgba(255, 255, 255, 0.55)',
  },
  place: { ...fonts.semibold, fontSize: 12, lineHeight: 16 },
  name: { ...textStyles.cardTitle, flex: 1, color: PURE_WHITE },
  count: { ...textStyles.body, color: PURE_WHITE },
});
