import {
  DELETE_COMMUNITY,
  RESET_COMMUNITY_DETAIL,
  RESET_COMMUNITY_LIST,
  SAVE_QUESTION_SUCCESS,
  UPDATE_COMMUNITY_CATEGORY,
} from '@/core/state/actionTypes';
import type { AppThunk, CommunityCategory } from '@/core/state/types';
import { type CommunityTopic, deleteTopic, shieldCommunityTopics } from './topics';

export const deleteCommunity =
  (topicId: string, module: string): AppThunk<ReturnType<typeof deleteTopic>> =>
  async (dispatch) => {
    const reply = await deleteTopic(topicId, module);
    dispatch({ type: DELETE_COMMUNITY, data: { id: topicId, module } });
    return reply;
  };

/** Hides a topic from this user alone. */
export const shieldCommunity =
  (
    topicId: string,
    reason: string,
    module: string,
  ): AppThunk<ReturnType<typeof shieldCommunityTopics>> =>
  async (dispatch) => {
    const reply = await shieldCommunityTopics({ topicId, reason });
    dispatch({ type: DELETE_COMMUNITY, data: { id: topicId, module } });
    return reply;
  };

/** Puts a topic that has just been published at the head of its lists. */
export const saveQuestion =
  (topic: CommunityTopic, module: string): AppThunk =>
  (dispatch, getState) => {
    const { type } = getState().community;
    dispatch({
      type: SAVE_QUESTION_SUCCESS,
      module,
      list: [topic, ...(type[module] ?? [])],
      allList: [topic, ...(type.all ?? [])],
    });
  };

export const resetCommunityList = () => ({ type: RESET_COMMUNITY_LIST });

export const resetCommunityDetail = () => ({ type: RESET_COMMUNITY_DETAIL });

export const updateCommunityCategory = (category: CommunityCategory) => ({
  type: UPDATE_COMMUNITY_CATEGORY,
  category,
});
