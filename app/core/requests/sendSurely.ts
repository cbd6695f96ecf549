import { compareStructural } from 'mobx';
import { isCodeIn, type ResultCode, resultCodes } from '@/core/resultCodes';
import { stateStore } from '@/core/state/store';
import type { ApiError } from '@/core/types';
import { toApiError } from './apiError';

const { CLIENT_UNKNOWN_ERROR, ECONNABORTED, SERVERS_UNKNOWN_ERROR, TOKEN_ERROR } = resultCodes;

/** The service may have done what was asked all the same. */
export const hasNoAnswer = ({ errorCode }: ApiError) =>
  isCodeIn([CLIENT_UNKNOWN_ERROR, ECONNABORTED, SERVERS_UNKNOWN_ERROR], errorCode);

const isSessionOver = ({ errorCode }: ApiError) => isCodeIn(TOKEN_ERROR, errorCode);

export interface SendFailure extends ApiError {
  /** Nobody could say whether it is there. */
  isUnknown?: boolean;
}

interface Options<Sent, Result> {
  send: (sent: Sent) => Promise<Result>;
  /** Looks up what has come of it: nothing when it isn't there. Rejects when that can't be said. */
  find: (sent: Sent) => Promise<Result | undefined>;
  /** The service's code for something that is there already. */
  thereCode?: ResultCode;
  /** Where the service has no code of its own for that: the refusals behind which it can hide. */
  mayBeThere?: (error: ApiError) => boolean;
  /** What it is about, such as a barcode, where one function sends for several. */
  getSubject?: (sent: Sent) => unknown;
}

interface SendOutcome<Result> {
  result: Result;
  /** An earlier try has taken effect, which the user has changed since. */
  isEarlier: boolean;
}

/**
 * For what must not come into being twice: an order, a booking, an address, a topic. Phones and
 * browsers repeat a request by themselves when the connection breaks before the answer, and so do
 * users who read that it has failed. What was sent without an answer, or is said to be there
 * already, is therefore looked up before it counts as failed and before it is sent again.
 *
 *     const [save] = useState(() => sendSurely({ send: createAddress, find: findAddress }));
 *     const { result, isEarlier } = await save(address);
 *     if (isEarlier) await updateAddress(result.id, address);
 *
 * Each one remembers its own tries. Make it with the form, as here, where the next form is about
 * something new, or once with `getSubject` where a kit or an order has only one.
 */
export const sendSurely = <Sent, Result>({
  send,
  find,
  thereCode = [],
  mayBeThere = ({ errorCode }) => isCodeIn(thereCode, errorCode),
  getSubject = () => undefined,
}: Options<Sent, Result>) => {
  let unanswered: { sent: Sent; about: unknown }[] = [];

  return async (sent: Sent): Promise<SendOutcome<Result>> => {
    const about = [stateStore.getState().user.userId, getSubject(sent)];
    const isOther = (one: { about: unknown }) => !compareStructural(one.about, about);
    const earlier = unanswered.filter((one) => !isOther(one)).map((one) => one.sent);

    const settle = (result: Result, effective: Sent) => {
      unanswered = unanswered.filter(isOther);
      return { result, isEarlier: !compareStructural(effective, sent) };
    };
    const lookUp = async (tries: Sent[]) => {
      for (const one of tries) {
        const result = await find(one).catch((failure): never => {
          const error = toApiError(failure);
          const errorMsg = isSessionOver(error)
            ? error.errorMsg
            : '尚未收到结果，请检查网络后重试，不会重复提交';
          throw { ...error, errorMsg, isUnknown: true } satisfies SendFailure;
        });
        if (result !== undefined) return settle(result, one);
      }
      return undefined;
    };

    const found = await lookUp(earlier);
    if (found) return found;
    try {
      return settle(await send(sent), sent);
    } catch (failure) {
      const error = toApiError(failure);
      const others = earlier.filter((one) => !compareStructural(one, sent));
      if (!hasNoAnswer(error)) {
        // After the session nobody is left for whom to look.
        if (isSessionOver(error) || !mayBeThere(error)) throw error;
      } else if (others.length === earlier.length) unanswered.push({ sent, about });

      // The others weren't there a moment ago.
      const late = await lookUp([sent, ...others]);
      if (!late) throw error;
      return late;
    }
  };
};
