const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build settings are written into the compiled files, which Metro keeps for the next build:
// without this a release could be put together from the files of a development build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The gesture handler tries to load the animation library, the largest of all, for callbacks that
// run beside the script thread. A browser has one thread, and no first screen needs the library.
const isOptionalAnimation = (origin, name) =>
  name === 'react-native-reanimated' && /gestures[\\/]reanimatedWrapper/.test(origin);

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isOptionalAnimation(context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// What the PDF reader loads at run time.
config.resolver.assetExts.push('bcmap', 'wasm');

module.exports = config;
