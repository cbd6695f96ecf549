import { nativeModule } from './nativeModule';

interface ChatSdk {
  registerApp?(appId: string, universalLink: string): void;
}

/** The chat platform answers only to an app that has given its id. */
export const registerWithChatPlatform = (appId: string, universalLink: string) =>
  nativeModule<ChatSdk>('ChatPlatform')?.registerApp?.(appId, universalLink);
