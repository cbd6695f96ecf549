import type { ReactNode } from 'react';
import { fonts } from '@/components/tokens';
import { ReferenceList } from './science/ReferenceList';
import { useThemeColor } from './themeColor';
import type { Reference } from './types';
import { DetailsWrapper } from './widgets/DetailsWrapper';

/** Columns for tables of an item's genes. */
export const geneColumns = {
  gene: { name: '基因', index: 'gene' },
  locus: { name: '位点', index: 'locus' },
  type: { name: '基因型', index: 'type', fontStyle: fonts.semibold },
  result: { name: '结果', index: 'result' },
};

interface Props {
  /** The table of the genes. */
  children: ReactNode;
  reference?: Reference[];
}

/** The places in the genome that a result rests on, and the literature about them. */
export const GeneticLocus = ({ children, reference }: Props) => {
  const color = useThemeColor();
  return (
    <DetailsWrapper icon="ic_24_gene" title="我的基因位点">
      {children}
      {reference && <ReferenceList list={reference} nameStyle={[fonts.semibold, { color }]} />}
    </DetailsWrapper>
  );
};
