import { useEffect, useState } from 'react';
import type { ServerRecord } from '@/core/state/types';
import type { Detection, DetectionPerson } from '@/core/types';
import { AdvancedDetectionsEntry } from './AdvancedDetectionsEntry';
import { DetectionResult } from './DetectionResult';
import { type ExpandCategory, fetchExpandCategory, getPcrHealthyExpand } from './expandPack';
import type { ExpandPack } from './PcrExpandCard';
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
  const [expandCategoryInfo, setExpandCategoryInfo] = useState<ExpandCategory>();
  const pack = getPcrHealthyExpand(currentPerson);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each person
  useEffect(() => {
    fetchExpandCategory(currentPerson).then(setExpandCategoryInfo);
  }, []);

  const otherList: ExpandPack[] = pack
    ? [
        {
          name: pack.product.name,
          ...expandCategoryInfo,
          moduleType: 'PCR_HEALTHY_EXPAND',
          hasReport: !!pack.hasReport,
        },
      ]
    : [];
  const { normals, applications, tools } = homeData;
  return (
    <>
      <ReportBanner />
      <ReportHomeBanner />
      <DetectionResult
        normals={normals}
        otherList={otherList}
        currentDetection={currentDetection}
      />
      <AdvancedDetectionsEntry currentDetection={currentDetection} />
      <ReportTool applications={applications} tools={tools} currentDetection={currentDetection} />
    </>
  );
};

/** The home of a gene report of the second generation. Scrolls within the report tab. */
export const StandardVersion = (props: StandardVersionProps) => (
  // What the blocks have loaded belongs to one person.
  <Blocks key={props.currentPerson.id} {...props} />
);
