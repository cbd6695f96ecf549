import { nativeModule } from './nativeModule';

interface SelfUpdateModule {
  openAppStore?(channel: string, packageId: string, toUpdate: boolean): void;
}

/** The app market that this build was made for, or the empty text. */
export const channelName = nativeModule<{ channelName?: string }>('RNChannel')?.channelName ?? '';

/** Whether the handset maker's own market updates this build. */
export const isMarketBuild = channelName === '1008';

/** The handset maker's own market app, in builds that can talk to it. */
export const selfUpdate = nativeModule<SelfUpdateModule>('SelfUpdate');
