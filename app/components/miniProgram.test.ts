import { toastService } from '@/core/overlays/toastService';
import { stateStore } from '@/core/state/store';
import { buildConfigure } from '@/platform/buildConfiguration';
import { chatPlatform } from '@/platform/chatPlatform';
import { openUrl } from '@/platform/systemLinks';
import { appendUserIdToWeixinWorkLink, launchMiniProgram } from './miniProgram';

jest.mock('@/platform/systemLinks', () => ({ openUrl: jest.fn(async () => {}) }));

const withUser = (user: object) => {
  const state = stateStore.getState();
  jest
    .spyOn(stateStore, 'getState')
    .mockReturnValue({ ...state, user: { ...state.user, ...user } } as typeof state);
};

beforeEach(() => {
  jest.restoreAllMocks();
  jest.replaceProperty(buildConfigure, 'isRelease', false);
  jest.spyOn(chatPlatform, 'isInstalled').mockResolvedValue(true);
  jest.spyOn(chatPlatform, 'getInstallUrl').mockResolvedValue('https://install.example.com');
  jest.spyOn(chatPlatform, 'launchMiniProgram').mockResolvedValue();
});

test.each([
  [
    'a path with a query',
    { userName: '王 &', avatarUrl: 'https://a.example.com/1.png' },
    { path: 'pages/a?from=x', miniProgramType: 0 },
    'pages/a?from=x&nickName=%E7%8E%8B%20%26&avatarUrl=https%3A%2F%2Fa.example.com%2F1.png',
    2,
  ],
  [
    'a user without name and avatar',
    { userName: undefined, avatarUrl: undefined },
    { miniProgramType: 1 },
    'pages/index/index?nickName=&avatarUrl=',
    1,
  ],
  [
    'a drawn avatar',
    { userName: '', avatarUrl: 'avatar:///v1?start_color=#fff&end_color=#000' },
    {},
    expect.stringMatching(/avatarUrl=http.*avatar_default\.png$/),
    2,
  ],
])('launches with %s', async (_case, user, request, path, miniProgramType) => {
  withUser(user);
  await launchMiniProgram({ userName: 'program', ...request });
  expect(chatPlatform.launchMiniProgram).toHaveBeenCalledWith(
    expect.objectContaining({ userName: 'program', path, miniProgramType }),
  );
});

test('without the chat app its install page opens, without the facility a notice shows', async () => {
  jest.spyOn(chatPlatform, 'isInstalled').mockResolvedValueOnce(false);
  await launchMiniProgram({ userName: 'program' });
  expect(openUrl).toHaveBeenCalledWith('https://install.example.com');
  expect(chatPlatform.launchMiniProgram).not.toHaveBeenCalled();

  const notice = jest.spyOn(toastService, 'show').mockReturnValue();
  jest.spyOn(chatPlatform, 'isInstalled').mockResolvedValueOnce(false);
  jest.spyOn(chatPlatform, 'getInstallUrl').mockRejectedValueOnce(new Error('not in this build'));
  await launchMiniProgram({ userName: 'program' });
  expect(notice).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }));
});

test.each([
  ['https://work.example.com', 'u1', 'https://work.example.com|u1'],
  ['https://work.example.com', undefined, 'https://work.example.com'],
  ['', 'u1', ''],
])('tags the work chat link %j of user %s', (link, userId, expected) => {
  withUser({ userId });
  expect(appendUserIdToWeixinWorkLink(link)).toBe(expected);
});
