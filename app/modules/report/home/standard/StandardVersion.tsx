import { Later } from '@/components/Later';
import type { ServerRecord } from '@/core/state/types';
import type { Detection, DetectionPerson } from '@/core/types';
import { AdvancedDetectionsEntry } from './AdvancedDetectionsEntry';
import { DetectionResult } from './DetectionResult';
import { useExpandPack } from './expandPack';
import { ReportBanner } from './ReportBanner';
import { ReportHomeBanner } from './ReportHomeBanner';
import { ReportTool } from './ReportTool';

export interface StandardVersionProps {
  /** The home as the service describes it: `normals`, `applications`, `tools`. */
  homeData: ServerRecord;
  currentPerson: DetectionPerson;
  currentDetection: Detection;
}

const Blocks = ({ homeData, currentPerson, currentDetection }: StandardVersionProps) => {
  const pack = useExpandPack(currentPerson);
  const { normals, applications, tools } = homeData;
  return (
    <>
      <ReportBanner />
      <ReportHomeBanner />
      <DetectionResult
        normals={normals}
        otherList={pack ? [pack] : []}
        currentDetection={currentDetection}
      />
      <AdvancedDetectionsEntry currentDetection={currentDetection} />
      <Later>
        <ReportTool applications={applications} tools={tools} currentDetection={currentDetection} />
      </Later>
    </>
  );
};

/** The home of a gene report of the second generation. Scrolls within the report tab. */
export const StandardVersion = (props: StandardVersionProps) => (
  // What the blocks have loaded belongs to one person.
  <Blocks key={props.currentPerson.id} {...props} />
);
