import type { SampleStatus } from '@/components/errors/sampleStatuses';

/** How far a kit has come that the home tells about. */
export interface WaitingDetectionStatus extends SampleStatus {
  currentStatus?: { statusDescription?: string; extras?: { hasReport?: boolean } };
}
