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
  ios: { bundleIdentifier: 'com.kelpa.app', buildNumber: '1000' },
  web: { bundler: 'metro', output: 'single', lang: 'zh-CN', name: 'Kelpa' },
  // Where the web build will be served from; the sample gateway has it under /app.
  experiments: { baseUrl: process.env.KELPA_BASE_PATH },
};

export default config;
