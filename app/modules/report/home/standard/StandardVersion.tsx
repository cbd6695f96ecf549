import type { ServerRecord } from '@/core/state/types';
import type { Detection, DetectionPerson } from '@/core/types';

export interface StandardVersionProps {
  /** The home as the service describes it: `normals`, `applications`, `tools`. */
  homeData: ServerRecord;
  currentPerson: DetectionPerson;
  currentDetection: Detection;
}

/** The home of a gene report of the second generation. Scrolls within the report tab. */
export const StandardVersion = (_props: StandardVersionProps) => null;
