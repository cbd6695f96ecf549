import { CORNFLOWER_BLUE, fonts, ORANGISH, WARM_GREY } from '@/components/tokens';
import { useAppSelector } from '@/core/state/store';
import { GeneticLocus } from '../detail/GeneticLocus';
import { OnePageDetail } from '../detail/OnePageDetail';
import { ReportDetailBase } from '../detail/ReportDetailBase';
import type { ItemDetail } from '../detail/types';
import { DetailsWrapper } from '../detail/widgets/DetailsWrapper';
import { DiscolorTable } from '../detail/widgets/DiscolorTable';
import { ResultPill } from '../detail/widgets/ResultPill';
import { WarmPrompt } from '../detail/widgets/WarmPrompt';
import { fetchCancerDetail } from '../state/reportDetails';

interface TumorGene {
  name: string;
  exonCount?: number;
  /** As the item's `mutationStatus`. */
  result?: number;
}

interface Cancer extends ItemDetail<TumorGene> {
  /** -1: a mutation that causes the disease; 0: one that may; 1: none. */
  mutationStatus?: number;
}

const results = [
  { status: -1, resultText: '发生致病突变', color: ORANGISH, textColor: ORANGISH },
  { status: 0, resultText: '疑似致病突变', color: ORANGISH, textColor: ORANGISH },
  { status: 1, resultText: '无致病突变', color: CORNFLOWER_BLUE, textColor: '#333' },
];

const resultOf = (value?: number) => results.find(({ status }) => status === value);

const columns = [
  { name: '基因', index: 'name', fontStyle: [fonts.semibold, { color: CORNFLOWER_BLUE }] },
  { name: '外显子数', index: 'exonCount' },
  { name: '结果', index: 'resultText' },
];

/** One hereditary tumour: whether the genes behind it are intact. */
export const CancerDetail = ({ entryId }: { entryId: string }) => (
  <ReportDetailBase
    entryId={entryId}
    fetchData={fetchCancerDetail}
    headerBackground={CORNFLOWER_BLUE}
    listData={useAppSelector(({ report }) => report.cancerList.data?.cancers)}
    renderContent={(data: Cancer, footer) => {
      const result = resultOf(data.mutationStatus);
      return (
        <OnePageDetail
          data={data}
          entryId={entryId}
          classify="cancer"
          description={data.description}
          footer={footer}
        >
          <DetailsWrapper icon="ic_24_result" title="我的检测结果">
            <ResultPill
              text={result?.resultText ?? '数据异常'}
              color={result?.color ?? WARM_GREY}
            />
          </DetailsWrapper>
          <GeneticLocus reference={data.reference}>
            <DiscolorTable
              data={(data.genes ?? []).map((gene) => ({ ...gene, ...resultOf(gene.result) }))}
              title={columns}
            />
          </GeneticLocus>
          <WarmPrompt />
        </OnePageDetail>
      );
    }}
  />
);
