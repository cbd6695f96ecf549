import { StyleSheet, Text } from 'react-native';
import { Later } from '@/components/Later';
import { CORAL, textStyles } from '@/components/tokens';
import { useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { EnterOnlineSearch } from '../detail/EnterOnlineSearch';
import { geneColumns } from '../detail/GeneticLocus';
import { NewVersionReportDetail } from '../detail/NewVersionReportDetail';
import { RadioCanvasAndRareGeneEntrty } from '../detail/RadioCanvasAndRareGeneEntrty';
import { ReportDetailBase } from '../detail/ReportDetailBase';
import { AdviceBox } from '../detail/widgets/AdviceBox';
import { DetailsWrapper } from '../detail/widgets/DetailsWrapper';
import { ResultPill } from '../detail/widgets/ResultPill';
import { Table } from '../detail/widgets/Table';
import { fetchFitness15Detail } from '../state/reportDetails';
import type { Fitness15Item } from './detailTypes';

const Result = ({ data, entryId }: { data: Fitness15Item; entryId: string }) => {
  const { result, suggest, suggests = [], genes = [], questionnaire } = data;
  return (
    <DetailsWrapper icon="ic_24_result" title="我的检测结果">
      {!!result && <ResultPill text={result} color={CORAL} />}
      {!!suggest && <Text style={styles.suggest}>{suggest}</Text>}
      {suggests.length > 0 && (
        <AdviceBox
          title="运动建议"
          color={CORAL}
          list={suggests.map((advice) => ({ name: advice.name, value: advice.suggest }))}
        />
      )}
      <RadioCanvasAndRareGeneEntrty
        {...data}
        gotoRareGene={() => navigator.push('report/raregene/home', { entryId, type: 'sport' })}
      />
      <Later>
        <Table isShowTopLine data={genes} title={Object.values(geneColumns)} />
        <EnterOnlineSearch status={questionnaire?.status} questionId={questionnaire?.id} />
      </Later>
    </DetailsWrapper>
  );
};

/** One item of the sport report that has classes. */
export const Fitness15Detail = ({ entryId }: { entryId: string }) => (
  <ReportDetailBase
    entryId={entryId}
    fetchData={fetchFitness15Detail}
    headerBackground={CORAL}
    listData={useAppSelector(({ report }) => report.fitnessClassifyList.data?.items)}
    renderContent={(data: Fitness15Item, footer) => (
      <NewVersionReportDetail
        data={data}
        entryId={entryId}
        classify="fitness"
        renderResult={() => <Result data={data} entryId={entryId} />}
        footer={footer}
      />
    )}
  />
);

const styles = StyleSheet.create({ suggest: { ...textStyles.module_header, textAlign: 'center' } });
