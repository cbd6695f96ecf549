import { act, renderHook } from '@testing-library/react-native';
import { appEvents, eventType } from '@/core/appEvents';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { toChangeError } from '@/core/requests/apiError';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { resultCodes } from '@/core/resultCodes';
import { stateStore } from '@/core/state/store';
import type { Letter } from '../api/letters';
import { toImageContent } from './letterImages';
import { getTimeLabels } from './letterTimes';
import { useSendLetter } from './useSendLetter';

const minute = 60_000;
const letter = (id: number, minutes: number, rest: Partial<Letter> = {}): Letter => ({
  id: String(id),
  date: Date.parse('2024-03-01T08:00:00') + minutes * minute,
  content: '好',
  ...rest,
});
const labelled = (letters: Letter[]) => [...getTimeLabels(letters).keys()].map(Number);

test('times stand above the first letter after ten minutes or twenty letters', () => {
  const quick = Array.from({ length: 25 }, (_, index) => letter(index + 1, index * 0.3));
  const slow = [0, 9, 18, 27].map((minutes, index) => letter(index + 1, minutes));
  const noted = letter(9, 0, { sysMsgType: 'clan-contact-temp' });
  expect(labelled(quick)).toEqual([1, 21]);
  expect(labelled(slow)).toEqual([1, 3]);
  expect(labelled([noted, letter(1, 11)])).toEqual([1]);
  expect(getTimeLabels([letter(1, 0, { sysMsgType: 'sys-msg-temp' })]).get('1')).toMatch(
    / 系统消息$/,
  );
});

describe('a letter', () => {
  const post = jest.spyOn(mainHttpClient, 'post');
  const get = jest.spyOn(mainHttpClient, 'get');
  const onSent = jest.fn();
  const user = { id: 'me', name: '我' };
  const reply = (data: unknown) => Promise.resolve({ code: 0, data }) as never;

  const send = async (letters: Letter[], content = '好') => {
    const { result } = renderHook(() => useSendLetter({ toUserId: 'you', letters, onSent }));
    let hasGone: boolean | undefined;
    await act(async () => {
      hasGone = await result.current(content);
    });
    return hasGone;
  };

  beforeEach(() => {
    jest.clearAllMocks();
    stateStore.dispatch({
      type: 'SAVE_USER_INFO',
      userInfo: { userId: 'me', realNameVerified: true },
    });
  });

  test.each([
    ['whose answer gets lost', resultCodes.CLIENT_UNKNOWN_ERROR],
    ['that the network has sent twice', resultCodes.MESSAGE_LIMIT],
  ])('%s is looked up and not sent again', async (_, errorCode) => {
    post.mockRejectedValue(toChangeError({ errorCode }));
    get.mockReturnValue(reply({ list: [letter(2, 5, { user }), letter(1, 0, { user })] }));
    expect(await send([letter(1, 0, { user })])).toBe(true);
    expect(onSent.mock.calls).toEqual([[expect.objectContaining({ id: '2' }), '好']]);
    expect(post).toHaveBeenCalledTimes(1);
  });

  test('without any answer is to be sent again, unless it is a picture, which waits for no text', async () => {
    jest.spyOn(toastService, 'show').mockReturnValue();
    const emit = jest.spyOn(appEvents, 'emit');
    post.mockRejectedValue(toChangeError({ errorCode: resultCodes.CLIENT_UNKNOWN_ERROR }));
    get.mockRejectedValue({ errorCode: resultCodes.CLIENT_UNKNOWN_ERROR });
    for (const [content, isToBeSent] of [
      ['好', true],
      [toImageContent('/1'), false],
      ['好', true],
    ] as const) {
      expect(await send([], content)).toBe(false);
      expect(emit).toHaveBeenLastCalledWith(eventType.contentOutdated, isToBeSent);
    }
    expect(post).toHaveBeenCalledTimes(2);
  });

  test('is not sent once another user has logged in', async () => {
    const { result } = renderHook(() => useSendLetter({ toUserId: 'you', letters: [], onSent }));
    stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { userId: 'next' } });
    expect(await result.current(toImageContent('/1'))).toBe(false);
    expect(post).not.toHaveBeenCalled();
  });

  test('that the service refuses stays with its writer, who reads why', async () => {
    const alert = jest.spyOn(alertService, 'alert').mockImplementation();
    post.mockRejectedValue({ errorCode: resultCodes.MESSAGE_LIMIT });
    get.mockReturnValue(reply({ list: [] }));
    expect(await send([])).toBe(false);
    expect(onSent).not.toHaveBeenCalled();
    expect(alert.mock.calls[0][1]).toBe('对方未回复时，您只能发送 2 条信息');
  });
});
