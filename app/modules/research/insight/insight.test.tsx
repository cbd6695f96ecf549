import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { insightLikeApi } from '../api/discoveries';
import { getSourcesLine } from './InsightDetailPage';
import { LikeBtn } from './LikeBtn';

jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));
jest.mock('../api/discoveries');
const send = jest.mocked(insightLikeApi);

beforeEach(() => {
  stateStore.dispatch({ type: 'CHANGE_ISGUEST', isGuest: false });
  stateStore.dispatch({
    type: 'FETCH_SCT_LIST',
    data: { sctPersonList: [person('ann', [kit('b')])] },
  });
});

const Page = (loaded: { likeCount: number; likeState?: string }) => {
  const [insight, setInsight] = useState(loaded);
  return <LikeBtn id="i" barcode="b" {...insight} onChange={setInsight} />;
};
const show = (likeCount: number, likeState?: string) =>
  render(<Page likeCount={likeCount} likeState={likeState} />);
const press = (times = 1) =>
  act(async () => {
    for (let time = 0; time < times; time += 1) fireEvent.press(screen.getByText('有同感'));
  });

test('a like shows at once and goes back when it is refused', async () => {
  show(99_999);
  send.mockResolvedValueOnce({} as any);
  await press();
  screen.getByText('99999+');
  expect(send).toHaveBeenLastCalledWith('i', 'b', 'like');

  send.mockRejectedValueOnce({ errorCode: 1 });
  await press();
  screen.getByText('99999+');
});

test('quick presses are sent one after another, and the last one counts', async () => {
  send.mockReset().mockResolvedValue({} as any);
  show(7, 'like');
  await press(3);
  expect(send.mock.calls.map(([, , state]) => state)).toEqual([
    'cancel_like',
    'like',
    'cancel_like',
  ]);
  screen.getByText('6');

  // Both are refused: nothing has changed for the service.
  send.mockRejectedValue({ errorCode: 1 });
  await press(2);
  screen.getByText('6');
});

test('no like is sent for a shared person', async () => {
  const share = { isShare: true };
  stateStore.dispatch({
    type: 'FETCH_SCT_LIST',
    data: { sctPersonList: [person('ann', [kit('b')], { share })] },
  });
  send.mockClear();
  show(7);
  await press();
  expect(send).not.toHaveBeenCalled();
});

test.each([
  [undefined, '   调查问卷'],
  [['睡眠'], ' “睡眠”  调查问卷'],
  [['睡眠', '饮食', '运动'], ' “睡眠”、“饮食”、“运动”  等调查问卷'],
  [['睡眠', '饮食', '运动', '皮肤'], ' “睡眠”、“饮食”、“运动”  等调查问卷'],
])('%j as the sources of an insight', (names, line) => {
  expect(getSourcesLine(names)).toBe(`* 数据来源：Kelpa研究所${line}`);
});
