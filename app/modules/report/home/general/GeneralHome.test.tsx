import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { appEvents, eventType } from '@/core/appEvents';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from '@/navigation/navigator';
import type { GeneralDetectionItem } from '../generalReports';
import { DetectionCard } from './DetectionCard';
import { GeneralHome } from './GeneralHome';

const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
const red = '#ff4a4d';
const blue = '#007aff';
const grey = '#606062';
const march = new Date(2026, 2, 5, 12).getTime();

const reported = (desc?: string, needAttention = false, more: object = {}) => ({
  hasReport: true,
  hasReportDate: march,
  collectionDate: 1,
  labGotDate: 1,
  result: { desc, needAttention },
  ...more,
});
const waiting = (more: object) => ({ hasReport: false, status: { desc: '检测中' }, ...more });

it.each<[Partial<GeneralDetectionItem>, boolean, string[], string[]]>([
  [reported('未检出感染'), false, ['报告日期：2026.03.05', '检测结果', '未检出感染'], [blue]],
  [reported('检出感染'), true, ['报告日期：2026.03.05', '检测结果', '检出感染'], [red]],
  [
    reported('甲\n检出乙'),
    false,
    ['报告日期：2026.03.05', '检测结果', '甲', '检出乙', '查看详细报告'],
    [grey, red],
  ],
  [
    reported('甲\n乙', true),
    false,
    ['报告日期：2026.03.05', '检测结果', '甲', '乙', '查看详细报告'],
    [red, red],
  ],
  [reported(), false, ['报告日期：2026.03.05', '检测结果'], []],
  [waiting({}), false, ['未填写采集日期', '查看检测详情', '当前进度：检测中'], [grey]],
  [waiting({}), true, ['查看检测详情', '当前进度：检测中'], [grey]],
  [
    waiting({ labGotDate: march }),
    true,
    ['样本检测时间：2026.03.05', '查看检测详情', '当前进度：检测中'],
    [grey],
  ],
  [
    waiting({ collectionDate: march, status: { desc: '需重新采样', needAttention: true } }),
    false,
    ['样本采集日期：2026.03.05', '查看检测详情', '当前进度：需重新采样'],
    [red],
  ],
])('sums up a sample: %j', (item, showLabGotDate, texts, colors) => {
  render(<DetectionCard item={item} showLabGotDate={showLabGotDate} />);
  const drawn = screen.getAllByText(/./);
  expect(drawn.map((text) => text.props.children)).toEqual(texts);
  const first =
    drawn.findIndex(({ props }) => /^(检测结果|查看检测详情)$/.test(props.children)) + 1;
  expect(
    drawn
      .slice(first, first + colors.length)
      .map(({ props }) => StyleSheet.flatten(props.style).color),
  ).toEqual(colors);
});

const choose = (id: string) =>
  act(async () => {
    stateStore.dispatch({
      type: 'CHANGE_CURRENT_PERSON',
      currentPersonId: id,
      currentBarcode: id,
      currentPerson: person(id, [kit(id, 'HP')]),
    });
  });

it('loads anew on each visit, and never keeps the results of another person', async () => {
  const service = fakeService();
  let answer = (_reply: object) => {};
  service.answer = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const reply = (desc: string) =>
    act(async () =>
      answer({ body: { code: 0, data: { list: [{ barcode: desc, ...reported(desc) }] } } }),
    );

  await choose('ann');
  render(
    <Provider store={stateStore}>
      <GeneralHome productType="HP" productId="1" showLabGotDate={false} />
    </Provider>,
  );
  await act(async () => {});
  await reply('first');
  fireEvent.press(screen.getByText('first'));
  expect(push.mock.lastCall?.[1]).toMatchObject({
    webUri: expect.stringContaining('app_barcode=ann&detection_barcode=first'),
  });

  await act(async () => appEvents.emit(eventType.reportHomeNeedUpdate));
  expect(screen.queryByText('first')).toBeNull();
  const late = answer;
  await choose('bob');
  await act(async () =>
    late({ body: { code: 0, data: { list: [{ barcode: 'a', ...reported('late') }] } } }),
  );
  expect(screen.queryByText('late')).toBeNull();
  await reply('second');
  expect(screen.getByText('second')).toBeTruthy();

  await act(async () => appEvents.emit(eventType.reportHomeNeedUpdate));
  await act(async () => answer({ status: 500, body: { code: 5000 } }));
  fireEvent.press(screen.getByText('重新加载'));
  await act(async () => {});
  await act(async () => answer({ body: { code: 0, data: {} } }));
  expect(screen.getByText('暂无健康信息可查看')).toBeTruthy();
});
