import { createInitialState } from '../initialState';
import type { GeneOriginState } from '../types';
import { sliceReducer } from './sliceReducer';

const initial = () => createInitialState().geneOrigin;

export interface GeneOriginActions {
  RECEIVE_GENE_ORIGIN_LIST: GeneOriginState['list']['data'];
  UPDATE_GENE_ORIGIN_LIST_LOADING: { data: boolean };
  RESET_GENE_ORIGIN_LIST: object;
  RECEIVE_CLANSMAN_LIST: GeneOriginState['clansmanList']['data'];
  RESET_CLANSMAN_LIST: object;
}

/** The paternal clan: related lines and clansmen. */
export const geneOriginReducer = sliceReducer<GeneOriginState, GeneOriginActions>(initial, {
  RECEIVE_GENE_ORIGIN_LIST: (slice, { count, list, isListEnd, sortType }) => ({
    ...slice,
    list: { ...slice.list, data: { count, list, isListEnd, sortType } },
  }),
  UPDATE_GENE_ORIGIN_LIST_LOADING: (slice, { data }) => ({
    ...slice,
    list: { ...slice.list, loading: data },
  }),
  RESET_GENE_ORIGIN_LIST: (slice) => ({ ...slice, list: initial().list }),
  RECEIVE_CLANSMAN_LIST: (slice, { count, list, isListEnd }) => ({
    ...slice,
    clansmanList: { loading: false, data: { count, list, isListEnd } },
  }),
  RESET_CLANSMAN_LIST: (slice) => ({ ...slice, clansmanList: initial().clansmanList }),
});
