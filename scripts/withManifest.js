const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const photos = 'android.permission.READ_MEDIA_IMAGES';
/** For developers' tools; builds for them ask for it in a manifest of their own. */
const overlay = 'android.permission.SYSTEM_ALERT_WINDOW';

/** What no setting of the app's configuration can say about Android. */
module.exports = (config, { allowsHttp }) =>
  withAndroidManifest(config, (withManifest) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(withManifest.modResults);
    const others = (manifest.manifest['uses-permission'] ?? []).filter(
      ({ $ }) => ![photos, overlay].includes($['android:name']),
    );
    manifest.manifest['uses-permission'] = [
      ...others,
      // A library asks for the photos up to Android 13 only; merged, that would end it for the app.
      { $: { 'android:name': photos, 'tools:remove': 'android:maxSdkVersion' } },
    ];
    // Before Android 9 the system allows HTTP to whoever says nothing.
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    application.$['android:usesCleartextTraffic'] = String(allowsHttp);
    return withManifest;
  });
