import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { alertService } from '@/core/overlays/alertService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from '@/navigation/navigator';
import { areNotificationsAllowed } from '@/platform/notificationPermission';
import { fetchUpdateItems } from '../api/updates';
import { UpdateLog } from './UpdateLog';

jest.mock('../api/updates');
jest.mock('@/platform/notificationPermission');
jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));

const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
const alert = jest.spyOn(alertService, 'alert').mockImplementation(() => {});
const fetchPage = jest.mocked(fetchUpdateItems);
const isAllowed = jest.mocked(areNotificationsAllowed);

const show = (element: React.ReactElement) =>
  render(<Provider store={stateStore}>{element}</Provider>);
const settle = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve, 5))));

beforeEach(() => {
  jest.clearAllMocks();
  isAllowed.mockResolvedValue(true);
  const product = { ...kit('').product, isOnlineProduct: true };
  stateStore.dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: 'ann',
    currentBarcode: 'a1',
    currentPerson: person('ann', [kit('a1', 'GENETIC', { product }), kit('old'), kit('v1', 'HPV')]),
  });
});

describe('the log of updates', () => {
  const entry = (id: number, more: object = {}) => ({
    id: `i${id}`,
    updateDate: Date.parse('2025-03-04T12:00:00') - id,
    title: `change ${id}`,
    source: 2,
    module: 'nutrition',
    ...more,
  });
  const answer = (list: object[]) => fetchPage.mockResolvedValueOnce({ code: 0, data: { list } });

  test('leads to the article or to the item as the product of the barcode has it', async () => {
    const list = [entry(1, { source: 1 }), entry(2), entry(2, { updateDate: 5 }), entry(3)];
    list[3].module = 'cancer';
    answer([...list, entry(4, { module: 'new' }), entry(5, { source: 9 })]);
    show(<UpdateLog barcode="a1" />);
    fireEvent.press(await screen.findByText('阅读详细说明'));
    const links = screen.getAllByText('查看项目详情');
    // Two changes of one item are two entries; an unknown source has no link.
    expect(links).toHaveLength(4);
    for (const link of links) fireEvent.press(link);
    const params = (id: number, module: string) => ({
      entryId: `i${id}`,
      module,
      currentBarcode: 'a1',
      barcode: 'a1',
    });
    expect(push.mock.calls).toEqual([
      ['report/log/update/detail', { logId: 'i1', barcode: 'a1' }],
      ['NUTRITION_DETAIL_V2', params(2, 'nutrition')],
      ['NUTRITION_DETAIL_V2', params(2, 'nutrition')],
      ['CANCER_DETAIL', params(3, 'cancer')],
    ]);
    expect(alert).toHaveBeenCalledWith('温馨提示', expect.anything(), expect.anything());
  });

  test('offers notifications each time while they are off', async () => {
    isAllowed.mockResolvedValue(false);
    for (const times of [1, 2]) {
      answer([entry(1)]);
      show(<UpdateLog barcode="a1" />);
      await screen.findByText('change 1');
      await waitFor(() => expect(alert).toHaveBeenCalledTimes(times));
      screen.unmount();
    }
    answer([]);
    show(<UpdateLog barcode="a1" />);
    screen.unmount();
    await settle();
    expect(alert).toHaveBeenCalledTimes(2);
  });

  test('a page that fails can be asked for again', async () => {
    const page = Array.from({ length: 20 }, (_, index) => entry(index));
    fetchPage.mockRejectedValueOnce({ errorCode: 100002 });
    show(<UpdateLog barcode="a1" />);
    answer(page);
    fireEvent.press(await screen.findByRole('button', { name: '重新加载' }));
    await screen.findByText('change 0');

    fetchPage.mockRejectedValueOnce({ errorCode: 100002 });
    fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
    answer([entry(20)]);
    fireEvent.press(await screen.findByText('加载失败，点击重试'));
    await waitFor(() =>
      expect(screen.UNSAFE_getByType(FlatList).props.data).toHaveLength(page.length + 1),
    );
  });
});
