import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';

interface Props {
  /** Missing until something is asked for, which counts as loading. */
  loading?: boolean;
  /** What stands in place of the content: the code of a failure, or empty data. */
  code?: unknown;
  heavyLoadFunc?: () => void;
  currentPage?: string;
}

/** Stands for a report, a list or an item while there is none to draw. */
export const ReportBody = ({ loading = true, code, heavyLoadFunc, currentPage }: Props) => (
  <BaseErrorHandle
    loading={loading}
    code={typeof code === 'number' || typeof code === 'string' ? code : undefined}
    reload={heavyLoadFunc}
    hasPaddingTop={false}
    currentPage={currentPage}
  />
);
