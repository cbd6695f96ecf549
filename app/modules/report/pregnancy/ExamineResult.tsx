import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Later } from '@/components/Later';
import { textStyles } from '@/components/tokens';
import { GeneticLocus, geneColumns } from '../detail/GeneticLocus';
import { SuggestFeedback } from '../detail/SuggestFeedback';
import { RelatedKnowledge } from '../detail/science/RelatedKnowledge';
import { AdviceBox } from '../detail/widgets/AdviceBox';
import { DetailsWrapper } from '../detail/widgets/DetailsWrapper';
import { ResultPill } from '../detail/widgets/ResultPill';
import { Table } from '../detail/widgets/Table';
import { PREGNANCY_COLOR, type PregnancyNutrient } from './types';

const Result = ({ result, suggest, notDetectionNumDes, detailSuggest }: PregnancyNutrient) => (
  <DetailsWrapper icon="ic_24_result" title="我的检测结果">
    {!!result && (
      <ResultPill text={notDetectionNumDes ? result : `需求量${result}`} color={PREGNANCY_COLOR} />
    )}
    {!!suggest && <Text style={styles.suggest}>{suggest}</Text>}
    {!!detailSuggest?.value?.length && (
      <AdviceBox title={detailSuggest.name} color={PREGNANCY_COLOR} list={detailSuggest.value} />
    )}
  </DetailsWrapper>
);

/** How much of a nutrient the person needs, and the genes that say so. */
export const ExamineResult = ({ data, footer }: { data: PregnancyNutrient; footer: ReactNode }) => (
  <>
    <Result {...data} />
    <GeneticLocus>
      <Table data={data.genes ?? []} title={Object.values(geneColumns)} />
    </GeneticLocus>
    <Later>
      <DetailsWrapper icon="ic_24_knowledge" title="相关知识">
        <RelatedKnowledge relevantKnowledges={data.relevantKnowledges} />
      </DetailsWrapper>
      {data.feedback && (
        <SuggestFeedback
          id={data.id}
          module="pregnancy"
          name={data.chineseName}
          feedback={data.feedback}
        />
      )}
      {footer}
    </Later>
  </>
);

const styles = StyleSheet.create({ suggest: { ...textStyles.module_header, textAlign: 'center' } });
