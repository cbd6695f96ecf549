const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { shareCode } = require('./scripts/shareCode.cjs');

const config = getDefaultConfig(__dirname);

// The build settings are written into the compiled files, which Metro keeps for the next build:
// without this a release could be put together from the files of a development build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The gesture handler tries to load the animation library, the largest of all, for callbacks that
// run beside the script thread. A browser has one thread, and no first screen needs the library.
const isOptionalAnimation = (origin, name) =>
  name === 'react-native-reanimated' && /gestures[\\/]reanimatedWrapper/.test(origin);

// The stack navigator imports a part that it can do without from the index of React Native, which
// loads all the rest. Other packages import the parts that they need.
const isWholeOfReactNative = (origin, name) =>
  /^react-native(-web|$)/.test(name) && /stack[\\/].*[\\/]InteractionManager/.test(origin);

// The framework makes an animated twin of each kind of list at the start. The app doesn't use this one.
const isUnusedList = (name) => name === './components/AnimatedSectionList';

// Our screens draw their bars themselves.
const isUnusedHeader = (origin, name) =>
  /@react-navigation[\\/]/.test(origin) && name.endsWith('/Header.js');

// The app makes two kinds of ids: random ones, and those that hold the time.
const isUnusedId = (origin, name) =>
  /[\\/]uuid[\\/]dist[\\/]index/.test(origin) && /[\\/]v(3|5|6|7|1ToV6|6ToV1)\.js$/.test(name);

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  (isOptionalAnimation(context.originModulePath, name) ||
    isWholeOfReactNative(context.originModulePath, name) ||
    isUnusedList(name) ||
    isUnusedHeader(context.originModulePath, name) ||
    isUnusedId(context.originModulePath, name))
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A module runs when something of it is first used, because the start needs less than half of them.
// The modules of this list run as soon as they are loaded. The first notes where the scripts come
// from, which can only be read at the very start.
const blockList = { [require.resolve('expo/src/winter/ImportMetaRegistry.ts')]: true };
// Screens run whole, because the usual ones are loaded before the user opens them.
for (const folder of ['app/modules', 'app/components/files']) {
  for (const file of readdirSync(join(__dirname, folder), { recursive: true })) {
    if (/\.tsx?$/.test(file)) blockList[join(__dirname, folder, file)] = true;
  }
}
blockList[join(__dirname, 'app/platform/pdfView.web.tsx')] = true;
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: { blockList } },
});

// Browsers compile a function in parentheses while they read the script. They would else go through
// each module twice, the second time when it runs and the first screen waits for it.
config.transformer.minifierConfig.output.wrap_func_args = true;

// What the PDF reader loads at run time.
config.resolver.assetExts.push('bcmap', 'wasm');

shareCode();

module.exports = config;
