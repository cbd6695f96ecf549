import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text as SvgText } from 'react-native-svg';
import { getMapBoundData } from '@/core/api/content';
import { navigator } from '@/navigation/navigator';
import { colorRegions } from './bands';
import { GeographicalDistribution } from './GeographicalDistribution';
import { Map as ProvinceMap } from './Map';

jest.mock('@/core/api/content');
jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));
jest.mock('@/components/MultiColorIcon', () => ({ MultiColorIcon: () => null }));

const getBound = jest.mocked(getMapBoundData);
const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});

const country = (name: string) => ({
  features: [
    {
      properties: { name },
      geometry: {
        type: 'Polygon',
        coordinates: [
          [
            [100, 30],
            [110, 30],
            [110, 40],
            [100, 30],
          ],
        ],
      },
    },
  ],
});
const bands = [3, 1, 2, 5, 4].map((gradation) => ({
  gradation,
  color: `#00000${gradation}`,
  min: 0,
  max: [3, 6, 10, 20, 50][gradation - 1],
}));
const row = (name: string, code: number) => ({
  name,
  code,
  provinceResult: `${code}`,
  provinceGradation: 1,
});

beforeEach(() => {
  push.mockClear();
  getBound.mockReset().mockResolvedValue(country('北京市'));
});

const settle = () => act(async () => {});

test('short names colour their provinces, a value without a band none', () => {
  const names = ['北京', ' 内蒙 ', '浙江省', '火星'];
  const rows = names.map((name, index) => ({ name, provinceGradation: index || -1 }));
  expect([...colorRegions(rows, bands, true)]).toEqual([
    ['北京市', undefined],
    ['内蒙古自治区', '#000001'],
    ['浙江省', '#000002'],
    ['火星', '#000003'],
  ]);
  expect([...colorRegions(rows, bands, false).keys()]).toEqual(names);
});

test('the numbers under the legend stand in order, without the last', async () => {
  render(<ProvinceMap legend={bands} />);
  await settle();
  const labels = screen.getAllByText(/^\d+$/).map(({ props }) => props.children);
  expect(labels).toEqual([3, 6, 10, 20]);
});

test('a map that comes late for another area is dropped; one that fails keeps loading', async () => {
  let answer = (_: unknown) => {};
  getBound.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { rerender } = render(<ProvinceMap areaCode="330000" />);
  rerender(<ProvinceMap areaCode="440000" />);
  await settle();
  const name = () => screen.UNSAFE_getAllByType(SvgText)[0].props.children;
  expect(name()).toBe('北京');
  await act(async () => answer(country('杭州市')));
  expect(name()).toBe('北京');

  getBound.mockRejectedValueOnce({ errorCode: 100000 });
  rerender(<ProvinceMap areaCode="350000" />);
  await settle();
  expect(screen.getByText('地图加载中')).toBeTruthy();

  getBound.mockResolvedValueOnce({ features: [{}] });
  rerender(<ProvinceMap areaCode="360000" />);
  await settle();
  expect(screen.queryByText('地图加载中')).toBeNull();
});

test('the list opens once, and its rows lead to their province or place', async () => {
  const cities = { cityResult: { 杭州市: '2' }, cityCodeResult: { 杭州市: '3301' } };
  const rows = [
    { ...row('浙江省', 33), ...cities },
    row('未填写', -1),
    row('海外', -2),
    row('甲', 41),
    row('乙', 42),
    row('丙', 43),
  ];
  const card = (list: typeof rows) => (
    <GeographicalDistribution
      colorGradationList={bands}
      provinceDistributionList={list}
      barcode="K1"
    />
  );
  const { unmount } = render(card(rows));
  await settle();
  for (const name of ['浙江省', '未填写', '海外']) fireEvent.press(screen.getByText(name));
  const county = 'generelation/distribution/detail/county';
  expect(push.mock.calls).toEqual([
    [
      'generelation/distribution/detail',
      { province: '浙江省', provinceResult: '33', ...cities, barcode: 'K1' },
    ],
    [county, { addressCode: '-1', geneDistributeType: 1, barcode: 'K1' }],
    [county, { addressCode: '-2', geneDistributeType: 2, barcode: 'K1' }],
  ]);

  expect(screen.queryByText('丙')).toBeNull();
  fireEvent.press(screen.getByText('展开'));
  expect(screen.getByText('丙')).toBeTruthy();
  expect(screen.queryByText('展开')).toBeNull();
  unmount();

  render(card(rows.slice(0, 5)));
  await settle();
  expect(screen.queryByText('展开')).toBeNull();
});
