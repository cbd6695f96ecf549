import { cancers } from './cancers';
import { type ReportItem, roll } from './items';
import { describeReferences } from './place';
import { resultOf } from './results';

/** What a genome says of a tumour's genes: -1 a mutation, 1 none. */
export const cancerResult = (barcode: string, item: ReportItem) => {
  const { genes } = cancers[item.name];
  const { variants } = resultOf(barcode, item);
  const found = variants ? Math.floor(roll(barcode, item.name) * genes.length) : -1;
  return {
    mutationStatus: variants ? -1 : 1,
    genes: genes.map(([name, exonCount], index) => ({
      name,
      exonCount,
      result: index === found ? -1 : 1,
    })),
  };
};

/** What holds for everybody. */
export const cancerText = ({ name }: ReportItem) => {
  const { englishName, description, references } = cancers[name];
  return {
    chineseName: name,
    name: englishName,
    description,
    reference: describeReferences(references),
  };
};
