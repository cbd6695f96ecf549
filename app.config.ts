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

/** Builds for testers may reach a sample gateway on somebody's own machine. */
const allowsHttp = ['staging', 'development'].includes(process.env.EXPO_PUBLIC_KELPA_BUILD ?? '');

const {
  EXPO_PUBLIC_KELPA_UNIVERSAL_LINK: universalLink,
  EXPO_PUBLIC_KELPA_CHAT_APP_ID: chatAppId,
  EXPO_PUBLIC_KELPA_APP_SCHEMES: appSchemes,
} = process.env;

const locationText = '用于协助您快速定位您的所在地';

const icons = './app/assets/appIcon';

const config: ExpoConfig = {
  name: 'Kelpa',
  slug: 'kelpa',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${icons}/icon.png`,
  scheme: ['kl', 'kelpa'],
  platforms: ['android', 'ios', 'web'],
  updates,
  runtimeVersion: { policy: 'appVersion' },
  android: {
    package: 'com.kelpa.app',
    versionCode: build,
    adaptiveIcon: {
      foregroundImage: `${icons}/foreground.png`,
      monochromeImage: `${icons}/silhouette.png`,
      backgroundColor: '#ffffff',
    },
    // Genetic results and who is logged in stay on the phone.
    allowBackup: false,
    // For updates that the app downloads itself.
    permissions: [
      'android.permission.READ_PHONE_STATE',
      'android.permission.REQUEST_INSTALL_PACKAGES',
    ],
    blockedPermissions: [
      // With it the system answers "denied" to whoever lets the app read some of the photos.
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      // Libraries ask for them by default.
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.RECORD_AUDIO',
    ],
  },
  ios: {
    bundleIdentifier: 'com.kelpa.app',
    buildNumber: String(build),
    usesAppleSignIn: true,
    // The chat platform comes back by the universal link, or by a scheme named as the app is there.
    scheme: chatAppId,
    associatedDomains: universalLink ? [`applinks:${new URL(universalLink).host}`] : undefined,
    infoPlist: {
      // The language of the system's own buttons and pickers.
      CFBundleDevelopmentRegion: 'zh-Hans',
      CFBundleLocalizations: ['zh-Hans'],
      // What the user downloads is found under "Files".
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      // The other apps that this one may look for.
      LSApplicationQueriesSchemes: appSchemes ? appSchemes.split(',') : undefined,
      // Shown when the system asks. The store wants one for whatever a library could ask for.
      NSCameraUsageDescription: '用于扫码绑定、拍照上传、更换头像和实名认证',
      NSMicrophoneUsageDescription: '用于拍摄要上传的视频时录制声音',
      NSPhotoLibraryUsageDescription: '用于选择要上传的照片和更换头像',
      NSPhotoLibraryAddUsageDescription: '用于将图片保存到您的相册',
      NSLocationWhenInUseUsageDescription: locationText,
      NSLocationAlwaysAndWhenInUseUsageDescription: locationText,
      NSLocationAlwaysUsageDescription: locationText,
      NSMotionUsageDescription: locationText,
    },
  },
  plugins: [
    // Keeps its secrets out of the copy that Android makes for a new phone, too.
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-notifications', { icon: `${icons}/notification.png`, color: '#1fa88a' }],
    [
      'expo-splash-screen',
      { image: `${icons}/foreground.png`, imageWidth: 200, backgroundColor: '#ffffff' },
    ],
    ['./scripts/withAndroid', { allowsHttp }],
  ],
  web: { bundler: 'metro', output: 'single', lang: 'zh-CN', name: 'Kelpa' },
};

export default config;
