import { waitFor } from '@testing-library/react-native';
import { appEvents, eventType } from '@/core/appEvents';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { sleep } from '@/core/utils';
import { answerAncestry, answerResearch } from './consents';
import { updateSctPrivacySwitchStatus } from './privacySwitches';

test.each([
  ['research', answerResearch],
  ['the search for relatives', answerAncestry],
])('the newest answer about %s is the last that arrives', async (_, answer) => {
  const service = fakeService();
  const heard: string[] = [];
  let isAway = true;
  let slowAnswer = true;
  service.answer = async ({ url, body = '' }) => {
    const { agree, informed, barcode = url.searchParams.get('barcode') } = JSON.parse(body);
    if (isAway && barcode === 'b') return { body: { code: 5000 } };
    if (isAway) throw new TypeError('Network request failed');
    const isAgreed = agree ?? informed;
    if (isAgreed === slowAnswer) await sleep(20);
    heard.push(`${barcode} ${isAgreed}`);
    return { body: { code: 0 } };
  };
  await answer(true, 'a');
  await answer(true, 'b');
  await answer(false, 'a');
  isAway = false;
  appEvents.emit(eventType.networkIsBack);
  await waitFor(() => expect(heard).toHaveLength(2));
  expect(heard.sort()).toEqual(['a false', 'b true']);

  heard.length = 0;
  await Promise.all([answer(true, 'a'), answer(false, 'a')]);
  expect(heard.at(-1)).toBe('a false');

  // Also when the kit is bound before a "no" has arrived, be it hers or somebody else's.
  slowAnswer = false;
  for (const isSaid of [true, false]) {
    void answer(false, 'a');
    await sleep(1);
    if (isSaid) void answer(true, 'a');
    answer.settle('a', true);
    await sleep(50);
    expect(heard.at(-1)).toBe('a true');
  }
});

test('a search that was closed in the settings is not opened by what was answered before', async () => {
  const service = fakeService();
  let isOnItsWay = false;
  service.answer = async ({ method }) => {
    if (method === 'PUT') return { body: { code: 0, data: !isOnItsWay } };
    isOnItsWay = true;
    await sleep(30);
    isOnItsWay = false;
    throw new TypeError('Network request failed');
  };
  await answerAncestry(true, 'a');
  const onItsWay = answerAncestry(true, 'b');
  await sleep(10);
  const person = { id: 'p', detections: [{ barcode: 'a' }, { barcode: 'b' }] } as never;
  stateStore.dispatch({ type: 'FETCH_SCT_LIST', data: { sctPersonList: [person] } });
  // Nobody waits for what is said about somebody else's kit.
  await answerAncestry.forget('c');
  expect(isOnItsWay).toBe(true);
  await updateSctPrivacySwitchStatus('p', { feature: 'GENE_RELATION', open: false });
  // Another phone may close it for a kit that is bound.
  for (const told of [true, false]) {
    await answerAncestry(told, 'c');
    answerAncestry.settle('c', true);
  }
  const sent = service.requests.length;
  await onItsWay;
  appEvents.emit(eventType.networkIsBack);
  await sleep(50);
  expect(service.requests).toHaveLength(sent);
});
