import { StyleSheet, Text, View } from 'react-native';
import { ORANGEY_YELLOW, spacing, textStyles } from '@/components/tokens';
import { useAppSelector } from '@/core/state/store';
import { GeneticLocus, geneColumns } from '../detail/GeneticLocus';
import { NewVersionReportDetail } from '../detail/NewVersionReportDetail';
import { OnePageDetail } from '../detail/OnePageDetail';
import { ReportDetailBase } from '../detail/ReportDetailBase';
import { SciencePart } from '../detail/ScienceTab';
import type { ItemDetail } from '../detail/types';
import { DetailsWrapper } from '../detail/widgets/DetailsWrapper';
import { ResultPill } from '../detail/widgets/ResultPill';
import { ShowMoreText } from '../detail/widgets/ShowMoreText';
import { Table } from '../detail/widgets/Table';
import { WarmPrompt } from '../detail/widgets/WarmPrompt';
import { GrayTagList } from '../lists/GrayTagList';
import { fetchNutritionDetail } from '../state/reportDetails';

interface Nutrient extends ItemDetail {
  /** How much the person needs, in a word. */
  strResult?: string;
  result?: string;
  /** Rich in it. */
  foods?: string[];
  /** About the genes, in older records. */
  knowledge?: string;
}

const { locus, type, result: resultColumn } = geneColumns;

const Result = ({ chineseName, strResult, result, foods }: Nutrient) => (
  <DetailsWrapper icon="ic_24_result" title="我的检测结果">
    {!!strResult && <ResultPill text={`需求量${strResult}`} color="#ffae19" />}
    {!!result && <Text style={styles.result}>{result}</Text>}
    {!!foods?.length && (
      <View style={styles.foods}>
        <Text style={textStyles.list_title}>富含{chineseName}的食物</Text>
        <GrayTagList tagArray={foods} />
      </View>
    )}
  </DetailsWrapper>
);

/** One nutrient: how much of it the person needs and where it is found. */
export const NutritionDetail = ({ entryId }: { entryId: string }) => (
  <ReportDetailBase
    entryId={entryId}
    fetchData={fetchNutritionDetail}
    headerBackground={ORANGEY_YELLOW}
    listData={useAppSelector(({ report }) => report.nutritionList.data?.list)}
    renderContent={(data: Nutrient, footer) => {
      const page = { data, entryId, classify: 'nutrition', footer };
      const { genes = [], knowledge, reference } = data;
      return data.relevantKnowledges?.length ? (
        <NewVersionReportDetail
          {...page}
          fromComponent="nutritionDetail"
          renderResult={() => (
            <>
              <Result {...data} />
              <GeneticLocus>
                <Table data={genes} title={Object.values(geneColumns)} />
              </GeneticLocus>
            </>
          )}
        />
      ) : (
        <OnePageDetail {...page} description={data.description}>
          <Result {...data} />
          <GeneticLocus reference={reference}>
            <Table data={genes} title={[locus, type, resultColumn]} />
            {!!knowledge && (
              <SciencePart name="基因知识">
                <ShowMoreText detail={knowledge} />
              </SciencePart>
            )}
          </GeneticLocus>
          <WarmPrompt />
        </OnePageDetail>
      );
    }}
  />
);

const styles = StyleSheet.create({
  result: { ...textStyles.module_details, lineHeight: 24, textAlign: 'center' },
  foods: { gap: spacing.md },
});
