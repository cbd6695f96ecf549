import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { ACTION_BLUE, textStyles } from '@/components/tokens';
import { relationGradeOf } from '@/modules/ancestor/generelation/relationGrades';
import { navigator } from '@/navigation/navigator';
import type { RelatedPerson, UserHomePage } from '../api/members';
import { EntryRow } from './EntryRow';
import { Part } from './Part';

interface Props {
  title: string;
  myPersonInfo?: RelatedPerson;
  otherPersonInfo?: RelatedPerson;
  relation?: string;
  onPress: () => void;
}

const RelationRow = ({ title, myPersonInfo, otherPersonInfo, relation, onPress }: Props) => (
  <EntryRow
    onPress={onPress}
    picture={
      <View style={styles.pair}>
        <Avatar
          size="sm"
          borderType="dark"
          imgUri={otherPersonInfo?.avatar}
          name={otherPersonInfo?.name}
        />
        <View style={styles.second}>
          <Avatar
            size="sm"
            borderType="dark"
            imgUri={myPersonInfo?.avatar}
            name={myPersonInfo?.name}
          />
        </View>
      </View>
    }
  >
    <Text style={textStyles.cardTitle}>{title}</Text>
    <Text numberOfLines={2} style={textStyles.secondary}>
      {[otherPersonInfo?.name, myPersonInfo?.name].filter(Boolean).join(' 与 ')}
    </Text>
    {!!relation && <Text style={[textStyles.secondary, styles.relation]}>{relation}</Text>}
  </EntryRow>
);

/** The service answers an empty record where there is no relation. */
const isThere = <Relation extends object>(relation?: Relation | null): relation is Relation =>
  !!relation && Object.keys(relation).length > 0;

/** How the user's tested persons are related to those of a member. */
export const Relations = ({ data }: { data: UserHomePage }) => {
  const { closestGeneRelation: gene, closestClanRelation: clan } = data;
  if (!isThere(gene) && !isThere(clan)) return null;
  const isExact = clan?.myPersonInfo?.hasFullLabel && clan.otherPersonInfo?.hasFullLabel;
  const years = isExact ? clan?.commonAncestorYear : clan?.time;
  return (
    <Part title="与我的关系">
      {isThere(gene) && (
        <RelationRow
          {...gene}
          title="最近的基因关系"
          relation={relationGradeOf(gene.grades)?.relationGrade}
          onPress={() =>
            navigator.push('generelation/detail', {
              id: gene.relationId,
              barcode: gene.myPersonInfo?.barcode,
            })
          }
        />
      )}
      {isThere(clan) && (
        <RelationRow
          {...clan}
          title="最近的宗亲关系"
          relation={years ? `共祖时间: 距今${years} 年` : undefined}
          onPress={() =>
            navigator.push('ancestor/gene-origin/detail', {
              barcode: clan.myPersonInfo?.barcode,
              toBarcode: clan.otherPersonInfo?.barcode,
              commonAncestorYear: clan.commonAncestorYear,
              time: clan.time,
            })
          }
        />
      )}
    </Part>
  );
};

const styles = StyleSheet.create({
  pair: { width: 46, height: 46 },
  second: { position: 'absolute', right: 0, bottom: 0 },
  relation: { color: ACTION_BLUE },
});
