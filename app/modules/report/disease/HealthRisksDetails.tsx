import { LIGHT_BLUE } from '@/components/tokens';
import { useAppSelector } from '@/core/state/store';
import { NewVersionReportDetail } from '../detail/NewVersionReportDetail';
import { ReportDetailBase } from '../detail/ReportDetailBase';
import type { ItemDetail } from '../detail/types';
import { fetchHealthRiskDetail } from '../state/reportDetails';

export const HealthRisksDetails = ({ entryId }: { entryId: string }) => (
  <ReportDetailBase
    entryId={entryId}
    fetchData={fetchHealthRiskDetail}
    headerBackground={LIGHT_BLUE}
    listData={useAppSelector(({ report }) => report.healthRisksList.data?.list)}
    renderContent={(data: ItemDetail, footer) => (
      <NewVersionReportDetail
        data={data}
        entryId={entryId}
        classify="disease"
        renderResult={() => null}
        footer={footer}
      />
    )}
  />
);
