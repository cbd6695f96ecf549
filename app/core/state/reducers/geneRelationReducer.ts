import { createInitialState } from '../initialState';
import { isRecord } from './isRecord';
import { sliceReducer } from './sliceReducer';

const initial = () => createInitialState().geneRelation;

export const geneRelationReducer = sliceReducer(initial, {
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
  // A failed request sends its error code here.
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
