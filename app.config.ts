import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Kelpa',
  slug: 'kelpa',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  scheme: 'kl',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.kelpa.app', versionCode: 1000 },
  ios: { bundleIdentifier: 'com.kelpa.app', buildNumber: '1000', usesAppleSignIn: true },
  web: { bundler: 'metro', output: 'single', lang: 'zh-CN', name: 'Kelpa' },
};

export default config;
