import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Item } from '@/components/Item';
import { LIGHT_BLUE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { stateStore } from '@/core/state/store';
import { alertUndetected, gotoDetail, ListBase } from '../ListBase';
import { changeHealthRisksListUpdateState, fetchHealthRisksList } from '../state/reportHome';
import { GroupedList, type RowProps } from './GroupedList';
import { ItemTitle } from './ItemTitle';
import { ReadingGuide } from './ReadingGuide';
import { UpdateHint } from './UpdateHint';

export interface HealthRisk {
  id: string;
  name: string;
  riskGrade?: number;
  undetected?: number;
  mutationPointResult?: string;
  mutationAdvice?: string;
  hasNewUpdate?: boolean;
}

const { healthRiskGrade, isNotUndetected } = appConstants;

const describe = ({ undetected, mutationPointResult = '', mutationAdvice }: HealthRisk) => {
  if (undetected === isNotUndetected) return '项目补测中';
  return mutationAdvice ? `${mutationPointResult}，${mutationAdvice}` : mutationPointResult;
};

const Row = memo(({ item, isLast, onPress }: RowProps<HealthRisk>) => {
  const isRaised =
    item.riskGrade === healthRiskGrade.little || item.riskGrade === healthRiskGrade.high;
  return (
    <Item
      leftComponent={
        <ItemTitle name={item.name} marks={<UpdateHint {...item} />}>
          <View style={styles.result}>
            {isRaised && <View style={styles.dot} />}
            <Text style={[textStyles.secondary, styles.text, isRaised && styles.raised]}>
              {describe(item)}
            </Text>
          </View>
        </ItemTitle>
      }
      handlePress={() => onPress(item)}
      hasBottomBorder={!isLast}
      wrapsLeft
    />
  );
});

const openItem = ({ id, name, undetected }: HealthRisk) => {
  if (undetected === isNotUndetected) {
    alertUndetected();
    return;
  }
  stateStore.dispatch(changeHealthRisksListUpdateState(id));
  gotoDetail('report/disease/detail', id, name);
};

export const HealthRisksList = () => (
  <ListBase<{ list?: HealthRisk[] }>
    headerTitle="遗传风险"
    headerBackground={LIGHT_BLUE}
    name="healthRisksList"
    fetchList={fetchHealthRisksList}
    renderContent={({ list = [] }) => (
      <GroupedList
        sections={[{ key: 'items', data: list }]}
        keyOf={({ id }) => id}
        Row={Row}
        onPress={openItem}
        header={<ReadingGuide type="disease" />}
      />
    )}
  />
);

const styles = StyleSheet.create({
  result: { flexDirection: 'row', gap: spacing.sm },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4, backgroundColor: LIGHT_BLUE },
  text: { flexShrink: 1 },
  raised: { color: LIGHT_BLUE },
});
