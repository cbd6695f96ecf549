import type { ExpoConfig } from 'expo/config';

// Where newer scripts come from, and the certificate that each package must be signed for. Without
// both the app keeps the scripts that it was built with.
const { KELPA_UPDATES_URL: url, KELPA_UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;

const updates: ExpoConfig['updates'] =
  url && codeSigningCertificate
    ? {
        url,
        codeSigningCertificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // Start-up asks itself, and shows what is mandatory.
        checkAutomatically: 'NEVER',
      }
    : { enabled: false };

/** The service compares it with the builds that it knows, the oldest of them being 4040000. */
const build = 4040000;

const config: ExpoConfig = {
  name: 'Kelpa',
  slug: 'kelpa',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  scheme: ['kl', 'kelpa'],
  platforms: ['android', 'ios', 'web'],
  updates,
  runtimeVersion: { policy: 'appVersion' },
  android: {
    package: 'com.kelpa.app',
    versionCode: build,
    // For updates that the app downloads itself.
    permissions: ['android.permission.REQUEST_INSTALL_PACKAGES'],
  },
  ios: {
    bundleIdentifier: 'com.kelpa.app',
    buildNumber: String(build),
    usesAppleSignIn: true,
    // The system shows them when it asks for a permission.
    infoPlist: {
      NSCameraUsageDescription: '用于扫码绑定、拍照上传、更换头像和实名认证',
      NSPhotoLibraryUsageDescription: '用于选择要上传的照片和更换头像',
      NSPhotoLibraryAddUsageDescription: '用于将图片保存到您的相册',
      NSLocationWhenInUseUsageDescription: '用于协助您快速定位您的所在地',
    },
  },
  plugins: ['./scripts/withPhotoPermission'],
  web: { bundler: 'metro', output: 'single', lang: 'zh-CN', name: 'Kelpa' },
};

export default config;
