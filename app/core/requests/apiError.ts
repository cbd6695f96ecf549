import { isCodeIn, resultCodes } from '@/core/resultCodes';
import type { ApiError } from '@/core/types';

const { CLIENT_UNKNOWN_ERROR, ECONNABORTED, SERVERS_UNKNOWN_ERROR } = resultCodes;
const { NOT_FIND_SOURCE, NOT_HAVE_ITEMS, PERSON_NON_EXIST, SCT_NON_EXIST, SOURCE_ERROR } =
  resultCodes;

const networkMessage = '当前网络不可用，请检查网络设置';

export const networkError: ApiError = {
  errorCode: CLIENT_UNKNOWN_ERROR,
  errorMsg: networkMessage,
};

/** The service may have done what was asked all the same. */
export const hasNoAnswer = ({ errorCode }: ApiError) =>
  isCodeIn([CLIENT_UNKNOWN_ERROR, ECONNABORTED, SERVERS_UNKNOWN_ERROR], errorCode);

const { SERVER_ERROR, SERVERS_ERROR, SERVICE_UNDER_MAINTENANCE, VERSION_OLD } = resultCodes;
const faults = [SERVER_ERROR, SERVERS_ERROR, SERVICE_UNDER_MAINTENANCE, VERSION_OLD];

/** Nothing is known of what was asked, or the service couldn't look at it: asked later, it may answer. */
export const isFault = (error: ApiError) =>
  hasNoAnswer(error) || faults.some((codes) => isCodeIn(codes, error.errorCode));

const absences = [SOURCE_ERROR, SCT_NON_EXIST, PERSON_NON_EXIST, NOT_FIND_SOURCE, NOT_HAVE_ITEMS];

/** What was asked for is not there, or not any more. */
export const isNotThere = ({ errorCode }: ApiError) =>
  absences.some((code) => isCodeIn(code, errorCode));

/** For what can't be asked for, as after an incomplete link: the screen says that nothing was found. */
export const nothingToFind = (message: string) =>
  Object.assign(new Error(message), { errorCode: SOURCE_ERROR });

/**
 * What a rejected call means. The second client rejects with an empty value when no reply comes;
 * an error of the app itself is none of the network's.
 */
export const toApiError = (rejection: any): ApiError => {
  if (rejection instanceof Error) {
    // Screens keep it as a record, which an error isn't.
    const { errorCode = 'UNEXPECTED_ERROR' } = rejection as Partial<ApiError>;
    return { errorCode };
  }
  return rejection?.errorCode === undefined ? networkError : rejection;
};

/** What a change rejects with, whoever has sent it: without an answer its result is open. */
export const toChangeError = (rejection: unknown) => {
  const error = toApiError(rejection);
  return hasNoAnswer(error) ? { ...error, open: 'shows' } : rejection;
};

/** For a form that stays, where nothing shows by itself what has come of it. */
export const askToSendAgain = (rejection: unknown): ApiError => {
  const error = toApiError(rejection);
  return error.open ? { ...error, open: 'sendAgain' } : error;
};

/** The service's own words for a failure; `errorInfo` is a text or holds one. */
export const getServerMessage = ({ message, errorInfo }: any): string | undefined =>
  [message, errorInfo?.message, errorInfo].find((text) => text && typeof text === 'string');

/** The text that a failed call rejects with. */
export const errorMessage = (body: any): string | undefined => {
  if (isCodeIn(resultCodes.TOKEN_ERROR, body.code)) return '登录账号过期，请重新登录';
  if (body.code === NOT_FIND_SOURCE) return '抱歉，您访问的资源不存在';
  return getServerMessage(body);
};

/** The same for a notice, which never is empty. */
export const getNotice = (body: any) =>
  getServerMessage(body) ?? `服务器错误，请稍后重试-${body.code}`;
