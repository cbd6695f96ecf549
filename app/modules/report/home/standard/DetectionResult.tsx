import type { Detection } from '@/core/types';
import { CardItems } from './CardItems';
import type { ExpandPack } from './expandPack';
import { flattenModules, type ReportHomeModule } from './homeCategory';
import { TileSection } from './Tile';

interface Props {
  normals?: ReportHomeModule[];
  /** Cards that follow those of the report. */
  otherList: ExpandPack[];
  currentDetection: Detection;
}

/** The report itself: a card for each category of results. */
export const DetectionResult = ({ normals, otherList, currentDetection }: Props) => {
  if (!normals?.length) return null;
  return (
    <TileSection title="报告">
      <CardItems
        categories={[...flattenModules(normals), ...otherList]}
        currentDetection={currentDetection}
      />
    </TileSection>
  );
};
