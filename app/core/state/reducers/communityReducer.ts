import { createInitialState } from '../initialState';
import type { CommunityCategory, CommunityState, Topic } from '../types';
import { sliceReducer } from './sliceReducer';

type Topics = CommunityState['type'];

const withoutTopic = (topics: Topics, module: string, id: unknown): Topics => {
  const index = topics[module]?.findIndex((topic) => topic.id === id) ?? -1;
  return index < 0
    ? topics
    : { ...topics, [module]: topics[module]?.filter((_, position) => position !== index) };
};

export interface CommunityActions {
  RECEIVE_COMMUNITY_LIST: { module: string; list: Topic[] };
  DELETE_COMMUNITY: { data: { id: Topic['id']; module: string } };
  SAVE_QUESTION_SUCCESS: { module: string; list: Topic[]; allList: Topic[] };
  RESET_COMMUNITY_LIST: object;
  RESET_COMMUNITY_DETAIL: object;
  UPDATE_COMMUNITY_CATEGORY: { category: CommunityCategory };
}

export const communityReducer = sliceReducer<CommunityState, CommunityActions>(
  () => createInitialState().community,
  {
    RECEIVE_COMMUNITY_LIST: (slice, { module, list }) => ({
      ...slice,
      type: { ...slice.type, [module]: list },
    }),
    DELETE_COMMUNITY: (slice, { data: { id, module } }) => ({
      ...slice,
      type: withoutTopic(withoutTopic(slice.type, module, id), 'all', id),
    }),
    SAVE_QUESTION_SUCCESS: (slice, { module, list, allList }) => ({
      ...slice,
      type: {
        ...slice.type,
        ...(slice.type[module]?.length && { [module]: list }),
        all: allList,
      },
    }),
    RESET_COMMUNITY_LIST: (slice) => ({ ...slice, type: createInitialState().community.type }),
    RESET_COMMUNITY_DETAIL: (slice) => ({ ...slice, detail: {} }),
    UPDATE_COMMUNITY_CATEGORY: (slice, { category }) => ({ ...slice, category }),
  },
);
