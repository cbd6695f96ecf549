import { stateStore } from '@/core/state/store';
import { appStorage } from '@/core/storage';
import { feedStore } from '@/core/stores/FeedStore';
import { recallHome, rememberHome } from './knownHome';

const key = 'feedHome';
const parts = { statusList: [], shareBarData: {}, showAnniversaryActivity: true };
const article = { id: '1', module: 'article' };
const offers = { isReusable: { CVD: true } };
const save = (userInfo: object) => stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo });

beforeEach(() => {
  save({ userId: 'u', currentPersonId: 'ann' });
  save({ offers });
  feedStore.updateArticleList([article]);
  rememberHome(parts);
  feedStore.reset();
  save({ offers: {} });
});

test('the stored home comes back only for the same person', async () => {
  expect(await recallHome()).toEqual(parts);
  expect(feedStore.articleList).toEqual([article]);
  expect(stateStore.getState().user.offers).toEqual(offers);
  save({ currentPersonId: 'bob' });
  expect(await recallHome()).toBeUndefined();
});

test.each([
  [{ parts: undefined }, undefined, []],
  [{ articleList: undefined, gridData: {}, recommendList: 7 }, parts, []],
  [
    { articleList: [null, article], parts: { statusList: 'none', showAnniversaryActivity: true } },
    parts,
    [article],
  ],
])('a damaged record (%j) still gives what is usable', async (damage, recalled, articles) => {
  const data = { ...(await appStorage.load({ key })), ...damage };
  await appStorage.save({ key, data });
  expect(await recallHome()).toEqual(recalled);
  expect(feedStore.articleList).toEqual(articles);
});
