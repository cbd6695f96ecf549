const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const name = 'android.permission.READ_MEDIA_IMAGES';

/** A library asks for the photos up to Android 13 only; merged, that would end it for the whole app. */
module.exports = (config) =>
  withAndroidManifest(config, (withManifest) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(withManifest.modResults);
    const others = (manifest.manifest['uses-permission'] ?? []).filter(
      ({ $ }) => $['android:name'] !== name,
    );
    manifest.manifest['uses-permission'] = [
      ...others,
      { $: { 'android:name': name, 'tools:remove': 'android:maxSdkVersion' } },
    ];
    return withManifest;
  });
