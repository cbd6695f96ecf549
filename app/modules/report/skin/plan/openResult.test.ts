import { getBarcode } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import type { QuestionRun } from '@/modules/research/questionnaire/QuestionRun';
import { navigator } from '@/navigation/navigator';
import { openResult } from './openResult';

const classes = { routeName: 'v2/report/skin/classify', key: 'c', params: { id: 'skin' } } as const;

const open = (currentBarcode: string, result: Parameters<typeof openResult>[1]) => {
  const reset = jest.spyOn(navigator, 'resetRouteStack').mockReset().mockReturnValue();
  const close = jest.spyOn(navigator, 'closeScreens').mockReset().mockReturnValue();
  jest
    .spyOn(navigator, 'getCurrentRouteStack')
    .mockReturnValue([
      { routeName: 'report/home' },
      classes,
      { routeName: 'v2/report/skin/plan/guide' },
      { routeName: 'research/questionnaire/detail' },
    ]);
  openResult({ options: { currentBarcode } } as QuestionRun, result);
  return { stack: reset.mock.lastCall?.[0], isClosed: close.mock.calls.length > 0 };
};

it('leads to the archive over the plan, or to the reason for none', () => {
  const own = getBarcode(stateStore.getState());
  expect(open(own, { reset: false }).stack?.slice(1)).toEqual([
    classes,
    { routeName: 'v2/report/skin/plan/detail' },
    { routeName: 'v2/report/skin/plan/archive', params: { isTested: true } },
  ]);
  expect(open(own, { reset: true, description: '正在治疗' }).stack?.slice(1)).toEqual([
    classes,
    { routeName: 'v2/report/skin/unmatch-archive', params: { description: '正在治疗' } },
  ]);
});

it('opens nothing of a person who is not shown any more', () => {
  expect(open('another', { reset: false })).toEqual({ stack: undefined, isClosed: true });
});
