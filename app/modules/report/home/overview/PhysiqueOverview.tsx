import { StyleSheet, Text } from 'react-native';
import type { RouteTarget } from '@/core/klapp';
import { pageIds } from '@/navigation/routes';
import { NameIcon } from '../../lists/NameIcon';
import { OverviewRow, overviewText } from './OverviewRow';
import { Wrapper } from './Wrapper';

export interface TraitSummary {
  id: string;
  name: string;
  /** The result in words. */
  value?: string;
  rareGeneStar?: number;
}

interface Props {
  count?: number;
  list: TraitSummary[];
  gotoClassify?: () => void;
  gotoDetail: (target: RouteTarget) => void;
}

/** The first traits of a report. */
export const PhysiqueOverview = ({ count, list, gotoClassify, gotoDetail }: Props) => (
  <Wrapper title="遗传特质" icon="trait" count={count} gotoList={gotoClassify}>
    {list.map(({ id, name, value, rareGeneStar }, index) => (
      <OverviewRow
        key={id}
        name={name}
        mark={<NameIcon rareGeneStar={rareGeneStar} />}
        isLast={index === list.length - 1}
        onPress={() => gotoDetail({ id: pageIds.PHYSIQUE_DETAIL, passProps: { entryId: id } })}
      >
        <Text style={[overviewText, styles.result]}>{value}</Text>
      </OverviewRow>
    ))}
  </Wrapper>
);

const styles = StyleSheet.create({ result: { flexShrink: 1, textAlign: 'right' } });
