export interface BuildConfigure {
  /** A build for testers, which can switch the server environment. */
  isStaging: boolean;
  isRelease: boolean;
}

// An unknown kind counts as a release, so that no release can contain stand-ins by mistake.
const kind = process.env.EXPO_PUBLIC_KELPA_BUILD || (__DEV__ ? 'development' : 'release');

/** What the build settings say. `buildConfigure` prefers the answer of the native part, if any. */
export const buildKind: BuildConfigure = {
  isStaging: kind === 'staging',
  isRelease: kind !== 'staging' && kind !== 'development',
};

export const defaultApiEnvironment = 'test';
export const apiEnvironmentKey = 'apiEnvironment';
