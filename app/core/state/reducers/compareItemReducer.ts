import { createInitialState } from '../initialState';
import { sliceReducer } from './sliceReducer';

const initial = () => createInitialState().compareItem;

/** The comparison of report items across the family. */
export const compareItemReducer = sliceReducer(initial, {
  RESET_COMPARE_ITEM_LIST: ({ stringifyTree }) => ({ ...initial(), stringifyTree }),
  SAVE_SCROLL_STATE: (slice, { viewState }) => ({ ...slice, viewState }),
  SAVE_CRT_SELECT: (slice, { crtSelect }) => ({ ...slice, crtSelect }),
  FETCH_COMPARE_ITEM_LIST: (slice, { itemArrayList, stringifyTree }) => ({
    ...slice,
    list: itemArrayList,
    stringifyTree,
  }),
  RECEIVE_ONE_COMPARE_LIST: (slice, { barcode, list, stringifyTree }) => ({
    ...slice,
    list: { ...slice.list, [barcode]: list },
    stringifyTree,
  }),
  DELETE_ONE_COMPARE_ITEM: (slice, { barcode }) => {
    const { [barcode]: _removed, ...list } = slice.list;
    return { ...slice, list };
  },
});
