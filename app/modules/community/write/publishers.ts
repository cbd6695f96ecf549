import { sendSurely } from '@/core/requests/sendSurely';
import { isCodeIn } from '@/core/resultCodes';
import { stateStore } from '@/core/state/store';
import { removeHtmlTag } from '@/core/utils';
import {
  fetchAnswerList,
  fetchCommentDetail,
  replyCommunityQuestion,
  type TopicComment,
} from '../api/comments';
import {
  after,
  askCommunityQuestion,
  type CommunityTopic,
  fetchCommunityDetail,
  fetchQuestionList,
  handledByForms,
  PAGE_SIZE,
} from '../api/topics';

/** How far the clocks of phone and service may differ. */
const CLOCK_DRIFT = 10 * 60_000;

/** What was published since the app has started. */
const published = new Set<string>();

interface Way<Draft, Result> {
  send: (draft: Draft & { neCaptcha: string }) => Promise<{ data: Result }>;
  /** The newest that this user has written, as far as it reads like the draft. */
  findOwn: (draft: Draft) => Promise<{ id: string; date?: number }[]>;
  load: (id: string) => Promise<{ data: unknown }>;
}

/** Publishes what one form holds once, also when an answer gets lost. */
const publisher = <Draft extends object, Result extends { id: string }>({
  send,
  findOwn,
  load,
}: Way<Draft, Result>) => {
  const openedAt = Date.now();
  let neCaptcha = '';
  const publish = sendSurely<Draft, Result>({
    send: async (draft) => (await send({ ...draft, neCaptcha })).data,
    find: async (draft) => {
      const isNew = ({ id, date = 0 }: { id: string; date?: number }) =>
        !published.has(id) && date > openedAt - CLOCK_DRIFT;
      const found = (await findOwn(draft)).find(isNew);
      return found && ((await load(found.id)).data as Result);
    },
    // A captcha counts once: a request that the phone has repeated is refused for that.
    mayBeThere: ({ errorCode }) => !isCodeIn(handledByForms.handle, errorCode),
  });
  return async (draft: Draft, validate: string) => {
    neCaptcha = validate;
    const outcome = await publish(draft);
    // The service may confirm it without a record.
    if (outcome.result) published.add(outcome.result.id);
    return outcome;
  };
};

export type Publisher<Draft, Result> = (
  draft: Draft,
  /** What the captcha has answered. */
  neCaptcha: string,
) => Promise<{ result: Result; isEarlier: boolean }>;

type Unsigned<Request extends (body: any) => unknown> = Omit<Parameters<Request>[0], 'neCaptcha'>;

export type TopicDraft = Unsigned<typeof askCommunityQuestion>;
export type CommentDraft = Unsigned<typeof replyCommunityQuestion>;

const { baselineId, refreshMode } = after();
const getUserId = () => stateStore.getState().user.userId;

export const topicPublisher = (): Publisher<TopicDraft, CommunityTopic> =>
  publisher({
    send: askCommunityQuestion,
    findOwn: async ({ topic }: TopicDraft) => {
      const { data } = await fetchQuestionList(baselineId, PAGE_SIZE, refreshMode, getUserId());
      return (data?.list ?? []).filter((own) => own.topic?.trim() === topic.trim());
    },
    load: fetchCommunityDetail,
  });

const toWords = (html = '') => removeHtmlTag(html, 'img').replace(/\s/g, '');

/** For comments and replies. */
export const commentPublisher = (): Publisher<CommentDraft, TopicComment> =>
  publisher({
    send: replyCommunityQuestion,
    findOwn: async ({ content }: CommentDraft) => {
      const { data } = await fetchAnswerList(baselineId, PAGE_SIZE, refreshMode, getUserId());
      const own = (data?.list ?? []).flatMap(({ list }) => list ?? []);
      return own.filter((comment) => toWords(comment.content) === toWords(content));
    },
    load: fetchCommentDetail,
  });
