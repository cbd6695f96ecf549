import { CORNFLOWER_BLUE } from '@/components/tokens';
import { useAppSelector } from '@/core/state/store';
import { DetailPage } from '../detail/DetailPage';
import { ReportDetailBase } from '../detail/ReportDetailBase';
import { DetailsHeaderView } from '../detail/widgets/DetailsHeaderView';
import { WarmPrompt } from '../detail/widgets/WarmPrompt';
import { fetchCancerGeneDetail } from '../state/reportDetails';
import { Result } from './Result';

interface CancerGene {
  name?: string;
  description?: string;
  mutationStatus?: number;
  relatedDiseases?: string[];
}

/** One gene whose mutations can cause tumours. */
export const CancerGeneDetail = ({ entryId }: { entryId: string }) => (
  <ReportDetailBase
    entryId={entryId}
    fetchData={fetchCancerGeneDetail}
    headerBackground={CORNFLOWER_BLUE}
    listData={useAppSelector(({ report }) => report.cancerList.data?.genes)}
    renderContent={(data: CancerGene, footer) => (
      <DetailPage>
        <DetailsHeaderView
          risks={{ cnName: data.name }}
          color={CORNFLOWER_BLUE}
          description={data.description}
        />
        <Result result={data.mutationStatus} relatedDiseases={data.relatedDiseases} />
        <WarmPrompt />
        {footer}
      </DetailPage>
    )}
  />
);
