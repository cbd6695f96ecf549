import { nativeModule, unavailable } from './nativeModule';

export interface MiniProgramRequest {
  apiKey?: string;
  userName: string;
  path: string;
  /** 0 the released version, 2 the preview. */
  miniProgramType: number;
}

export interface ChatPlatform {
  isInstalled(): Promise<boolean>;
  getInstallUrl(): Promise<string>;
  launchMiniProgram(request: MiniProgramRequest): Promise<void>;
}

const sdk = () => {
  const module = nativeModule<ChatPlatform>('ChatPlatform');
  if (!module) throw unavailable('The chat platform');
  return module;
};

/** The chat platform's app on this phone. */
export const chatPlatform: ChatPlatform = {
  isInstalled: async () => sdk().isInstalled(),
  getInstallUrl: async () => sdk().getInstallUrl(),
  launchMiniProgram: async (request) => sdk().launchMiniProgram(request),
};
