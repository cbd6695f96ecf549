import { NativeModules } from 'react-native';

/** One of the service's own native modules, or undefined when this build doesn't include it. */
export const nativeModule = <Module>(name: string): Module | undefined =>
  NativeModules[name] ?? undefined;

export const unavailable = (facility: string) =>
  new Error(`${facility} is not available in this build`);
