import { useEffect, useRef } from 'react';
import { usePagedList } from '@/components/usePagedList';
import { joinPage } from '@/core/requests/joinPage';
import { RECEIVE_COMMUNITY_LIST } from '@/core/state/actionTypes';
import { stateStore, useAppSelector } from '@/core/state/store';
import { type CommunityTopic, getCommunityList, PAGE_SIZE, type TopicModule } from '../api/topics';

const getKey = ({ id }: CommunityTopic) => id;
const noTopics: CommunityTopic[] = [];

/**
 * The topics of one list. The store holds what all open lists of its kind have loaded: a topic that
 * leaves it was deleted or hidden, one that comes to its head was published.
 */
export const useTopicList = (module: TopicModule) => {
  const topics = usePagedList<CommunityTopic>({
    subject: module,
    getKey,
    fetchPage: async (page) => {
      const { data } = await getCommunityList(page, PAGE_SIZE, module);
      const list = data?.list ?? [];
      return { list, isEnd: list.length < PAGE_SIZE };
    },
  });
  const { list, update } = topics;
  const stored = useAppSelector(({ community }) => community.type[module]) ?? noTopics;
  const last = useRef(stored);

  useEffect(() => {
    const before = last.current;
    last.current = stored;
    const gone = before.filter((topic) => !stored.includes(topic)).map(getKey);
    const isPublished = stored.length === before.length + 1 && stored[0] !== before[0];
    if (gone.length || isPublished) {
      const published = isPublished ? stored.slice(0, 1) : [];
      update((rows) => [...published, ...rows.filter(({ id }) => !gone.includes(id))]);
      return;
    }
    const all = joinPage(stored, list, getKey);
    if (all.length > stored.length) {
      stateStore.dispatch({ type: RECEIVE_COMMUNITY_LIST, module, list: all });
    }
  }, [list, stored, module, update]);
  return topics;
};
