import { NativeEventEmitter, requireNativeComponent, type ViewProps } from 'react-native';
import { nativeModule, unavailable } from './nativeModule';

export interface LiveEvents {
  STEP_CHANGE: { currentStep: number };
  WARN_CHANGE: { message?: string };
  /** A check that has passed comes with a token for the service. */
  RESULT_CHANGE: { success?: boolean; message?: string; token?: string };
}

interface LiveDetectModule {
  init(timeout: number): void;
  start(): void;
  stop(): void;
  addListener(name: string): void;
  removeListeners(count: number): void;
}

const name = 'NTESRNLiveDetect';
const module = nativeModule<LiveDetectModule>(name);
const events = module && new NativeEventEmitter(module);

/** The check that a living person is in front of the camera. */
export const liveDetect = {
  init: (timeout: number) => {
    if (!module) throw unavailable('The face check');
    module.init(timeout);
  },
  start: () => module?.start(),
  stop: () => module?.stop(),
  addListener: <Name extends keyof LiveEvents>(
    event: Name,
    listener: (payload: LiveEvents[Name]) => void,
  ): { remove(): void } =>
    events?.addListener(event, listener as (payload: unknown) => void) ?? { remove: () => {} },
};

const NativeView = module && requireNativeComponent<ViewProps>(name);

/** What the front camera sees. */
export const LiveDetectView = (props: ViewProps) => NativeView && <NativeView {...props} />;
