import { Image, type ImageRequireSource } from 'react-native';
import { toEncryptedAddress } from './encryptedAddress';
import { nativeModule, unavailable } from './nativeModule';

export interface MiniProgramRequest {
  apiKey?: string;
  userName: string;
  path: string;
  /** 0 the released version, 2 the preview. */
  miniProgramType: number;
}

export interface Authorization {
  /** 0 when the user has agreed. */
  errCode: number;
  state: string;
  /** To be exchanged for a login by the service. */
  code: string;
}

/** Scene 0 is one chat, 1 the moments. */
export type ShareRequest =
  | {
      type: 'news';
      scene: number;
      webpageUrl: string;
      title?: string;
      description?: string;
      thumbImage?: string | ImageRequireSource;
    }
  | { type: 'imageFile'; scene: number; imageUrl: string }
  | { type: 'file'; scene: number; fileUrl: string; title: string; ext: string };

export interface WechatPayRequest {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
}

export interface ChatPlatform {
  /** Has to come before every other request to the chat app. */
  registerApp(appId: string, universalLink?: string): Promise<void>;
  /** Never rejects: what can't be asked is not there. */
  isInstalled(): Promise<boolean>;
  getInstallUrl(): Promise<string>;
  /** Rejects with a `code`: -4 refused, -2 cancelled. */
  authorize(scope: string, state: string): Promise<Authorization>;
  launchMiniProgram(request: MiniProgramRequest): Promise<void>;
  /** Rejects with the platform's code as the message: "-2" when the user has cancelled. */
  share(request: ShareRequest): Promise<void>;
  /** Resolves once the order is paid; rejects like `share`. */
  pay(request: WechatPayRequest): Promise<void>;
}

const sdk = () => {
  const module = nativeModule<ChatPlatform>('ChatPlatform');
  if (!module) throw unavailable('The chat platform');
  return module;
};

const toAddress = (picture: string | ImageRequireSource) =>
  typeof picture === 'number' ? Image.resolveAssetSource(picture).uri : toEncryptedAddress(picture);

/** The module loads the pictures itself. */
const withAddresses = (request: ShareRequest): ShareRequest => {
  if (request.type === 'imageFile') return { ...request, imageUrl: toAddress(request.imageUrl) };
  return request.type === 'news' && request.thumbImage
    ? { ...request, thumbImage: toAddress(request.thumbImage) }
    : request;
};

/** The chat platform's app on this phone. */
export const chatPlatform: ChatPlatform = {
  registerApp: async (appId, universalLink) => sdk().registerApp(appId, universalLink),
  isInstalled: async () => {
    try {
      return await sdk().isInstalled();
    } catch {
      return false;
    }
  },
  getInstallUrl: async () => sdk().getInstallUrl(),
  authorize: async (scope, state) => sdk().authorize(scope, state),
  launchMiniProgram: async (request) => sdk().launchMiniProgram(request),
  share: async (request) => sdk().share(withAddresses(request)),
  pay: async (request) => sdk().pay(request),
};
