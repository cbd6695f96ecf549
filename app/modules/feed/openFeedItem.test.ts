import { showUpdateTips } from '@/components/showUpdateTips';
import { stateStore } from '@/core/state/store';
import { feedStore } from '@/core/stores/FeedStore';
import { dlParse } from '@/navigation/deepLinks';
import { navigator } from '@/navigation/navigator';
import { updateReadStatus } from './api';
import { handleArticlePress, recommendListPress } from './openFeedItem';

jest.mock('@/components/showUpdateTips');
jest.mock('@/navigation/deepLinks');
jest.mock('./api', () => ({ updateReadStatus: jest.fn(async () => {}) }));

const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
const pushed = () =>
  push.mock.calls.map(([route, params]) => [route, Object.values(params ?? {})[0]]);

const item = (module: string, more = {}) => ({
  id: 'f1',
  module,
  relateId: 'r1',
  data: { id: 'd/1', jumpUrl: 'jump' },
  ...more,
});

const become = (isGuest: boolean) =>
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { isGuest, currentBarcode: 'k1' } });

beforeEach(() => {
  jest.clearAllMocks();
  become(false);
});

const web = 'buy/banner-webview';

test.each([
  [handleArticlePress, 'article', web, /\/feed\/detail\/d%2F1\?app_barcode=k1&module=articles$/],
  [recommendListPress, 'article', web, /\/feed\/detail\/r1\?app_barcode=k1&module=articles$/],
  [recommendListPress, 'geneticKnowledge', web, /\/detail\/d%2F1\?.*module=genetic_articles$/],
  [handleArticlePress, 'preferentialGuide', web, /\/buy\/std_v5\/order$/],
  [handleArticlePress, 'itemsUpdate', web, /^jump$/],
  [handleArticlePress, 'brightCard', 'v2/report/gene-card/single-card-detail', /^r1$/],
  [recommendListPress, 'questionnaire', 'research/questionnaire/overview', /^r1$/],
])('%p opens %s in its place', (press, module, route, target) => {
  press(item(module));
  expect(pushed()).toEqual([[route, expect.stringMatching(target)]]);
});

test('an item with a link opens the link; a banner of an unknown kind asks for a newer app', () => {
  const link = { type: 'deeplink', deeplinkUrl: 'kl://dl/research/home' };
  handleArticlePress(item('brightCard', link));
  recommendListPress(item('brightCard', link));
  expect(jest.mocked(dlParse).mock.calls).toEqual([[link.deeplinkUrl], [link.deeplinkUrl]]);
  handleArticlePress(item('constructor'));
  expect(showUpdateTips).not.toHaveBeenCalled();
  recommendListPress(item('brightCard'));
  expect(showUpdateTips).toHaveBeenCalledTimes(1);
  expect(push).not.toHaveBeenCalled();
});

test('a tapped item is marked as read, and the service is told unless the user is a guest', () => {
  feedStore.updateArticleList([item('article'), { id: 'f2' }]);
  handleArticlePress(item('article'));
  expect(feedStore.articleList.map(({ readDate }) => !!readDate)).toEqual([true, false]);
  expect(updateReadStatus).toHaveBeenCalledWith({ barcode: 'k1', id: 'f1', module: 'article' });
  become(true);
  handleArticlePress(item('article'));
  expect(updateReadStatus).toHaveBeenCalledTimes(1);
});
