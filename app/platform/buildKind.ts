export interface BuildConfigure {
  /** A build for testers, which can switch the server environment. */
  isStaging: boolean;
  isRelease: boolean;
}

// What isn't said to be anything else is a release, so that no stand-in slips into one.
const kind = process.env.EXPO_PUBLIC_KELPA_BUILD || (__DEV__ ? 'development' : 'release');

/** The build settings' answer, where no native part knows better. */
export const buildKind: BuildConfigure = {
  isStaging: kind === 'staging',
  isRelease: kind !== 'staging' && kind !== 'development',
};

export const defaultApiEnvironment = 'test';
export const apiEnvironmentKey = 'apiEnvironment';
