import type { AppAction } from '../types';

type Handlers<Slice, Payloads> = {
  [Type in keyof Payloads]: (slice: Slice, payload: Payloads[Type]) => Slice;
};

/**
 * A reducer out of a table of handlers, one for each action type of `Payloads`. An action without a
 * handler, or a payload that would leave the slice without a value, gives the same slice back.
 */
export const sliceReducer =
  <Slice, Payloads>(initial: () => Slice, handlers: Handlers<Slice, Payloads>) =>
  (slice: Slice = initial(), action: AppAction): Slice => {
    if (!Object.hasOwn(handlers, action.type)) return slice;
    const next = handlers[action.type as keyof Payloads](slice, action as Payloads[keyof Payloads]);
    return next === undefined ? slice : next;
  };
