import type { ActionType, AppAction } from '../types';

type Handlers<Slice> = {
  [Type in ActionType]?: (slice: Slice, action: AppAction) => Slice;
};

/**
 * A reducer out of a table of handlers. An action without a handler, or a payload that would leave
 * the slice without a value, gives the same slice back.
 */
export const sliceReducer =
  <Slice>(initial: () => Slice, handlers: Handlers<Slice>) =>
  (slice: Slice = initial(), action: AppAction): Slice => {
    if (!Object.hasOwn(handlers, action.type)) return slice;
    const next = handlers[action.type as ActionType]?.(slice, action);
    return next === undefined ? slice : next;
  };
