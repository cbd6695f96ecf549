import { buildKind } from './buildKind';
import type { ChatPlatform } from './chatPlatform';
import { unavailable } from './nativeModule';

const assertStandIn = () => {
  if (buildKind.isRelease) throw unavailable('The chat platform');
};

/** A browser has no chat app: outside release builds a notice stands in for it. */
export const chatPlatform: ChatPlatform = {
  isInstalled: async () => {
    assertStandIn();
    return true;
  },
  getInstallUrl: async () => {
    throw unavailable('The chat platform');
  },
  launchMiniProgram: async ({ userName, path }) => {
    assertStandIn();
    window.alert(`微信小程序 ${userName}\n${path}`);
  },
};
