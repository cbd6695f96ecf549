import { createInitialState } from '../initialState';
import type { CompareItemState } from '../types';
import { sliceReducer } from './sliceReducer';

const initial = () => createInitialState().compareItem;

export interface CompareItemActions {
  RESET_COMPARE_ITEM_LIST: object;
  SAVE_SCROLL_STATE: { viewState: CompareItemState['viewState'] };
  SAVE_CRT_SELECT: { crtSelect: CompareItemState['crtSelect'] };
  FETCH_COMPARE_ITEM_LIST: { itemArrayList: CompareItemState['list']; stringifyTree: string };
  RECEIVE_ONE_COMPARE_LIST: {
    barcode: string;
    list: CompareItemState['list'][string];
    stringifyTree: string;
  };
  DELETE_ONE_COMPARE_ITEM: { barcode: string };
}

/** The comparison of report items across the family. */
export const compareItemReducer = sliceReducer<CompareItemState, CompareItemActions>(initial, {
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
