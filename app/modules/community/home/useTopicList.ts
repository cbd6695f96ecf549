import { useEffect, useRef } from 'react';
import { usePagedList } from '@/components/usePagedList';
import { RECEIVE_COMMUNITY_LIST } from '@/core/state/actionTypes';
import { stateStore, useAppSelector } from '@/core/state/store';
import { type CommunityTopic, getCommunityList, PAGE_SIZE, type TopicModule } from '../api/topics';

/**
 * The topics of one list. The store holds them too: what is published, deleted or hidden elsewhere
 * comes from there.
 */
export const useTopicList = (module: TopicModule) => {
  const topics = usePagedList<CommunityTopic>({
    subject: module,
    getKey: ({ id }) => id,
    fetchPage: async (page) => {
      const { data } = await getCommunityList(page, PAGE_SIZE, module);
      const list = data?.list ?? [];
      return { list, isEnd: list.length < PAGE_SIZE };
    },
  });
  const { list, update } = topics;
  const stored = useAppSelector(({ community }) => community.type[module]) ?? list;
  const last = useRef({ list, stored });

  useEffect(() => {
    const before = last.current;
    last.current = { list, stored };
    if (stored === list) return;
    if (stored !== before.stored) update(() => stored);
    else if (list !== before.list) {
      stateStore.dispatch({ type: RECEIVE_COMMUNITY_LIST, module, list });
    }
  }, [list, stored, module, update]);
  return topics;
};
