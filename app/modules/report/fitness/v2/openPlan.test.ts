import { getOverlays } from '@/core/overlays/overlays';
import type { DetectionPerson } from '@/core/types';
import { navigator } from '@/navigation/navigator';
import { openPlan } from './openPlan';
import type { WeightLossPlanCard } from './types';

const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
const alertTitle = () => (getOverlays().at(-1) as any)?.content?.title;
const shared = { basic: { name: '林' }, share: { isShare: true } } as DetectionPerson;
const own = { basic: { name: '苏' } } as DetectionPerson;

beforeEach(() => push.mockClear());

test.each<[Partial<WeightLossPlanCard>, DetectionPerson, string | undefined, string | undefined]>([
  [{ productStatus: 1, disabled: true }, own, 'buy/banner-webview', undefined],
  [
    { disabled: true, disabledInfo: { title: '维护中' }, showGuide: true },
    shared,
    undefined,
    '维护中',
  ],
  [{ showGuide: true, categoryStatus: 2 }, shared, undefined, '林还未设置减肥目标，您暂时无法查看'],
  [{ showGuide: true, categoryStatus: 2 }, own, undefined, '项目补测中'],
  [{ showGuide: true, categoryStatus: 1 }, own, undefined, '项目未检出'],
  [{ showGuide: true }, own, 'v2/report/fitness/plan/guide', undefined],
  [{ showGuide: false }, shared, 'v2/report/fitness/plan-detail', undefined],
])('the first rule that fits decides: %j', (plan, person, route, title) => {
  openPlan(plan, person);
  expect(push.mock.calls[0]?.[0]).toBe(route);
  if (title) expect(alertTitle()).toBe(title);
});

test('a plan that is closed without a reason stays closed', () => {
  openPlan({ disabled: true }, own);
  expect(push).not.toHaveBeenCalled();
});
