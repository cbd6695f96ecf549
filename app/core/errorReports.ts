import { captureException, captureMessage, setTag } from '@/platform/crashReporter';
import { klapp } from './klapp';
import { pageTitleMap } from './pageTitles';
import { redactReport } from './redact';
import { stateStore } from './state/store';
import { formatDate } from './utils';

export const errorType = { apiError: '接口错误', pageError: '页面错误' } as const;

type Fields = Record<string, unknown>;

const describeApiError = ({ errorCode, errorMsg }: any) =>
  `errorCode:${errorCode}, errorMsg: ${errorMsg}`;

const toError = (error: any) => {
  if (error instanceof Error) return error;
  if (error.errorCode) return new Error(describeApiError(error));
  return new Error(typeof error === 'string' ? error : 'unknown error');
};

/** Reports a failure together with where the user was. Never fails itself. */
export const catchError = (
  type: string,
  error: unknown,
  extra: Fields = {},
  options: { tags?: Record<string, string>; extra?: Fields } = {},
) => {
  try {
    const exception = toError(error);
    const router = klapp.navigator?.getCurrentRouteId() ?? '';
    const pageTitle = pageTitleMap[router] ?? '';
    const { user } = stateStore.getState();
    captureException(exception, {
      tags: {
        pageTitle,
        router,
        personId: user.currentPersonId,
        date: formatDate(new Date(), 'yyyy-MM-dd'),
        currentBarcode: user.currentBarcode,
        userId: user.userId,
        type,
        ...options.tags,
      },
      extra: redactReport({
        pageTitle,
        router,
        personNum: user.detectionPersons?.count ?? 0,
        isGuest: user.isGuest,
        ...extra,
        ...options.extra,
      }),
      fingerprint: [type, exception.message],
    });
  } catch (failure) {
    captureMessage(String(failure));
  }
};

// The reports are grouped by name, and shortened builds keep no class names.
class BLAError extends Error {
  name = 'BLAError';
}
class BLHError extends BLAError {
  name = 'BLHError';
}
class BLMError extends BLAError {
  name = 'BLMError';
}
class BLLError extends BLAError {
  name = 'BLLError';
}

const reportBusinessError =
  (level: string, LevelError: typeof BLAError) =>
  (error: any, tags: Record<string, string> = {}) => {
    const isApiError = !(error instanceof Error);
    if (isApiError && !error?.errorCode) return;
    // These stay set: later reports show that a step of the business has failed before.
    for (const [name, value] of Object.entries({ BLevel: level, ...tags })) setTag(name, value);
    captureException(new LevelError(isApiError ? describeApiError(error) : error.message));
  };

export const handleHighBlaError = reportBusinessError('H', BLHError);
export const handleMediumBlaError = reportBusinessError('M', BLMError);
export const handleLowBlaError = reportBusinessError('L', BLLError);
