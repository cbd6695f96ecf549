import { isRecord } from '@/core/isRecord';
import { createInitialState } from '../initialState';
import type { ErrorCode, GeneRelationState, Relative } from '../types';
import { sliceReducer } from './sliceReducer';

const initial = () => createInitialState().geneRelation;

export interface GeneRelationActions {
  RECEIVE_GENE_RELATION: { data: GeneRelationState['home'] };
  UPDATE_GENE_RELATION_LIST: { data: { relationList: Relative[] } };
  RESET_GENE_RELATION: object;
  UPDATE_GENE_RELATION_COMPARE_DATA: {
    geneRelationId: string;
    newData: GeneRelationState['compare']['data'];
  };
  /** A failed request sends its error code. */
  RECEIVE_ANCESTOR_BASEINFO: { baseInfo: Partial<GeneRelationState['baseInfo']> | ErrorCode };
  UPDATE_BIND_TO_TREE_STATUS: { barcode: string; status: number };
}

export const geneRelationReducer = sliceReducer<GeneRelationState, GeneRelationActions>(initial, {
  RECEIVE_GENE_RELATION: (slice, { data }) => ({ ...slice, home: { ...data } }),
  UPDATE_GENE_RELATION_LIST: (slice, { data }) => ({
    ...slice,
    home: { ...slice.home, list: data.relationList },
  }),
  RESET_GENE_RELATION: initial,
  UPDATE_GENE_RELATION_COMPARE_DATA: (slice, { geneRelationId, newData }) => ({
    ...slice,
    compare: { geneRelationId, data: newData },
  }),
  RECEIVE_ANCESTOR_BASEINFO: (slice, { baseInfo }) =>
    isRecord(baseInfo) ? { ...slice, baseInfo: { ...slice.baseInfo, ...baseInfo } } : slice,
  UPDATE_BIND_TO_TREE_STATUS: (slice, { barcode, status }) => ({
    ...slice,
    home: {
      ...slice.home,
      list: slice.home.list.map((relative) =>
        relative.toBarcode?.simpleDetectionPersonVO?.barcode === barcode
          ? { ...relative, treeBindStatus: status }
          : relative,
      ),
    },
  }),
});
