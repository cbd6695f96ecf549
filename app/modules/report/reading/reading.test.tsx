import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { downloadAndSaveImage } from '@/components/share/downloadAndSaveImage';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from '@/navigation/navigator';
import { areNotificationsAllowed } from '@/platform/notificationPermission';
import { getElectronicReport } from '../api/home';
import { fetchUpdateItems } from '../api/updates';
import { HPPrivateFieldGuide } from './HPPrivateFieldGuide';
import { ReportPdf } from './ReportPdf';
import { UpdateLog } from './UpdateLog';

jest.mock('../api/home');
jest.mock('../api/updates');
jest.mock('@/platform/notificationPermission');
jest.mock('@/components/share/downloadAndSaveImage');
jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));
jest.mock('@/components/files/PdfPage', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    PdfPage: ({ uri, title, pressLink }: any) => (
      <Text onPress={() => pressLink('https://else.where')}>{`${title} ${uri}`}</Text>
    ),
  };
});

const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
const alert = jest.spyOn(alertService, 'alert').mockImplementation(() => {});
const toast = jest.spyOn(toastService, 'show').mockImplementation(() => {});
const fetchPage = jest.mocked(fetchUpdateItems);
const getReport = jest.mocked(getElectronicReport);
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
      expect(alert).toHaveBeenCalledTimes(times);
      screen.unmount();
    }
    answer([]);
    show(<UpdateLog barcode="a1" />);
    screen.unmount();
    await settle();
    expect(alert).toHaveBeenCalledTimes(2);
  });
});

describe('the electronic report', () => {
  const open = (params: object) => {
    const props = params as any;
    show(<ReportPdf {...props} />);
    return settle();
  };

  test('is asked for with person and kit, and its links only lead away after a question', async () => {
    getReport.mockResolvedValue({ code: 0, data: { uri: 'https://files/v1.pdf' } });
    await open({ type: 'HPV', barcode: 'v1' });
    expect(getReport).toHaveBeenCalledWith({
      personId: 'ann',
      barcode: 'v1',
      module: 'hpv',
      type: 'pdf',
    });
    fireEvent.press(screen.getByText('电子报告 https://files/v1.pdf'));
    expect(alert.mock.lastCall?.[1]).toBe('即将离开KelpaApp, 前往 https://else.where');
  });

  test('takes an address of the web as it is, and no other', async () => {
    await open({ url: 'https://files/x.pdf', title: '报告' });
    expect(screen.getByText('报告 https://files/x.pdf')).toBeTruthy();
    screen.unmount();
    await open({ url: 'file:///data/kelpa/token' });
    expect(screen.queryByText(/token/)).toBeNull();
    expect(screen.getByText('重新加载')).toBeTruthy();
    expect(getReport).not.toHaveBeenCalled();
  });

  test('of a product without one asks to update the app', async () => {
    await open({ type: 'GENETIC', barcode: 'a1' });
    expect(alert.mock.lastCall?.[0]).toBe('温馨提示');
    expect(getReport).not.toHaveBeenCalled();
  });
});

test('the expert’s code can be saved once it shows, but no file of the phone', async () => {
  show(<HPPrivateFieldGuide guidanceImageUrl="file:///data/photo.jpg" />);
  expect(toast).toHaveBeenCalledWith({ message: '图片加载失败', type: 'error' });
  expect(screen.queryByLabelText('专家解读服务的二维码')).toBeNull();
  screen.unmount();

  jest.mocked(downloadAndSaveImage).mockRejectedValueOnce({}).mockResolvedValueOnce('saved');
  show(<HPPrivateFieldGuide guidanceImageUrl="https://pictures/code.png" />);
  expect(screen.queryByText('保存二维码到相册')).toBeNull();
  fireEvent(screen.getByLabelText('专家解读服务的二维码'), 'load');
  for (const message of ['保存失败', '已保存，去微信扫一扫添加']) {
    fireEvent.press(screen.getByText('保存二维码到相册'));
    await settle();
    expect(toast.mock.lastCall?.[0].message).toBe(message);
  }
});
