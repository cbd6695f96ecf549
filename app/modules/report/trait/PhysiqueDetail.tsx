import { ORANGISH } from '@/components/tokens';
import { useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { GeneticLocus, geneColumns } from '../detail/GeneticLocus';
import { NewVersionReportDetail } from '../detail/NewVersionReportDetail';
import { OnePageDetail } from '../detail/OnePageDetail';
import { ReportDetailBase } from '../detail/ReportDetailBase';
import { DetailsWrapper } from '../detail/widgets/DetailsWrapper';
import { ShowMoreText } from '../detail/widgets/ShowMoreText';
import { Table } from '../detail/widgets/Table';
import { WarmPrompt } from '../detail/widgets/WarmPrompt';
import { fetchPhysiqueDetail } from '../state/reportDetails';
import { MineResult } from './MineResult';
import type { TraitDetail } from './types';

const { locus, type, result } = geneColumns;

/** One trait: the person's own, how common it is and where it comes from. */
export const PhysiqueDetail = ({ entryId }: { entryId: string }) => {
  const gotoRareGene = () => navigator.push('report/raregene/home', { entryId, type: 'trait' });
  return (
    <ReportDetailBase
      entryId={entryId}
      fetchData={fetchPhysiqueDetail}
      headerBackground={ORANGISH}
      listData={useAppSelector(({ report }) => report.physiqueList.data?.list)}
      isRemovedOnLeave
      renderContent={(data: TraitDetail, footer) => {
        const page = { data, entryId, classify: 'trait', footer };
        const mine = { data, entryId, gotoRareGene };
        return data.relevantKnowledges?.length ? (
          <NewVersionReportDetail
            {...page}
            renderResult={() => <MineResult {...mine} hasGenes />}
          />
        ) : (
          <OnePageDetail {...page}>
            <MineResult {...mine} />
            <GeneticLocus reference={data.reference}>
              <Table data={data.genes ?? []} title={[locus, type, result]} />
            </GeneticLocus>
            {!!data.description && (
              <DetailsWrapper icon="ic_24_knowledge" title="相关知识">
                <ShowMoreText detail={data.description} />
              </DetailsWrapper>
            )}
            <WarmPrompt />
          </OnePageDetail>
        );
      }}
    />
  );
};
