import { compareStructural } from 'mobx';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import { userWork } from '@/core/state/userWork';
import type { ApiError } from '@/core/types';
import { hasNoAnswer, isNotThere, sendAgain, toApiError } from './apiError';

const isSessionOver = ({ errorCode }: ApiError) => isCodeIn(resultCodes.TOKEN_ERROR, errorCode);

interface Options<Sent, Result, Before> {
  send: (sent: Sent) => Promise<Result>;
  /**
   * Looks for this very thing: nothing when it isn't there. Any failure but "not there" and "not
   * yours" means that nobody can say.
   */
  find: (sent: Sent, before: Before) => Promise<Result | undefined>;
  /** Notes what is there before the try, where `find` could take that for the new one. */
  look?: (sent: Sent) => Before | Promise<Before>;
  /**
   * An earlier try has taken effect, and the user has changed since what he sends: corrects it, sends
   * the new version as well, or tells him.
   */
  onEarlier: (earlier: Result, sent: Sent) => Result | Promise<Result>;
  /** Refusals behind which no success can hide: the network may have sent all others twice. */
  isFinal?: (error: ApiError) => boolean;
  /** What it is about, such as a barcode, where one function sends for several. */
  getSubject?: (sent: Sent) => string;
  /** Of the draft that is sent: where that outlives its screen, so does an open try. */
  draft?: string;
}

let made = 0;

/**
 * For what must not come into being twice: an order, a booking, an address, a topic. Phones and
 * browsers repeat a request by themselves when the connection breaks before the answer, and so do
 * users who read that it has failed. A try is open from the moment it is sent until an answer that can
 * only be its own, or until `find` could say yes or no; before that nothing else is sent.
 *
 *     const [save] = useState(() =>
 *       sendSurely({ send: createAddress, find: findAddress, onEarlier: updateAddress }),
 *     );
 *     const address = await save(typed);
 *
 * Each one remembers its own try. Make it with the form, as here, where the next form is about
 * something new, or once with `getSubject` where a kit or an order has only one.
 */
export const sendSurely = <Sent, Result, Before = undefined>({
  send,
  find,
  look,
  onEarlier,
  isFinal,
  getSubject = () => '',
  draft,
}: Options<Sent, Result, Before>) => {
  made += 1;
  const name = `try ${draft ?? made}`;
  type Try = { sent: Sent; before: Before };

  const lookUp = (tried: Try) =>
    find(tried.sent, tried.before).catch((failure) => {
      const error = toApiError(failure);
      if (isNotThere(error) || isCodeIn(resultCodes.ULTRA_VIRES, error.errorCode)) return undefined;
      throw isSessionOver(error) ? error : { ...error, openMsg: sendAgain };
    });

  return async (sent: Sent): Promise<Result> => {
    const open = userWork<Try>(`${name} ${getSubject(sent)}`);

    const unsettled = open.read();
    const earlier = unsettled && (await lookUp(unsettled));
    open.forget();
    if (unsettled && earlier !== undefined) {
      if (compareStructural(unsettled.sent, sent)) return earlier;
      try {
        return await onEarlier(earlier, sent);
      } catch (error) {
        // The next press goes on from here, unless it has sent something itself.
        if (!open.read()) open.keep(unsettled);
        throw error;
      }
    }
    const current = { sent, before: (await look?.(sent)) as Before };
    open.keep(current);
    try {
      const result = await send(sent);
      open.forget();
      return result;
    } catch (failure) {
      const error = toApiError(failure);
      // After the session nobody is left for whom to look.
      if (isSessionOver(error)) throw error;
      const isRefused = !hasNoAnswer(error) && isFinal?.(error);
      const late = isRefused ? undefined : await lookUp(current);
      open.forget();
      if (late !== undefined) return late;
      throw { ...error, openMsg: undefined };
    }
  };
};
