import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { serviceErrorOf } from '@/components/errors/serviceErrors';
import { isCodeIn, resultCodes } from '@/core/resultCodes';

interface Props {
  /** Missing until something is asked for, which counts as loading. */
  loading?: boolean;
  /** What stands in place of the content: the code of a failure, or empty data. */
  code?: unknown;
  heavyLoadFunc?: () => void;
  currentPage?: string;
}

/** What these say about a report has a page of its own; any other code says that nothing was found. */
const codesWithPage = [
  resultCodes.NOT_HAVE_ITEMS,
  resultCodes.NOT_PUBLISHED,
  resultCodes.VERSION_OLD,
  resultCodes.NOT_REPORT_PRODUCT,
  resultCodes.PRODUCT_UPDATE,
];

const hasPage = (code: unknown): code is number =>
  !!serviceErrorOf(code) || codesWithPage.some((entry) => isCodeIn(entry, code));

/** Stands for a report, a list or an item while there is none to draw. */
export const ReportBody = ({ loading = true, code, heavyLoadFunc, currentPage }: Props) => (
  <BaseErrorHandle
    loading={loading}
    code={hasPage(code) ? code : undefined}
    reload={heavyLoadFunc}
    hasPaddingTop={false}
    currentPage={currentPage}
  />
);
