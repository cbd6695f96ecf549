import { toastService } from '@/core/overlays/toastService';
import { settings } from '@/core/settings';
import { stateStore } from '@/core/state/store';
import { rAviziAvatarUrl, toQueryString } from '@/core/utils';
import { buildConfigure } from '@/platform/buildConfiguration';
import { chatPlatform } from '@/platform/chatPlatform';
import { openUrl } from '@/platform/systemLinks';

interface MiniProgram {
  apiKey?: string;
  userName: string;
  miniProgramType?: number;
  path?: string;
}

/** Opens one of the service's mini programs in the chat app, with the user's name and avatar. */
export const launchMiniProgram = async ({
  apiKey,
  userName,
  miniProgramType,
  path = 'pages/index/index',
}: MiniProgram): Promise<void> => {
  const { user } = stateStore.getState();
  const avatar = rAviziAvatarUrl(user.avatarUrl);
  const query = toQueryString({
    nickName: user.userName || '',
    avatarUrl: typeof avatar === 'string' ? avatar : `${settings.staticHost}/avatar_default.png`,
  });
  try {
    if (await chatPlatform.isInstalled()) {
      await chatPlatform.launchMiniProgram({
        apiKey,
        userName,
        path: path + (path.includes('?') ? '&' : '?') + query,
        miniProgramType: miniProgramType || (buildConfigure.isRelease ? 0 : 2),
      });
    } else {
      await openUrl(await chatPlatform.getInstallUrl());
    }
  } catch {
    toastService.show({ message: '无法打开微信', type: 'error' });
  }
};

/** Lets the service's staff see who follows a link into the work chat. */
export const appendUserIdToWeixinWorkLink = (link?: string) => {
  const { userId } = stateStore.getState().user;
  return link && userId ? `${link}|${userId}` : link;
};
