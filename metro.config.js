const { readFileSync } = require('node:fs');
const Module = require('node:module');
const { dirname } = require('node:path');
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

// The stack asks the whole of React Native for a part that it can do without, and gets all the rest
// with it. Everybody else names what they need.
const isWholeOfReactNative = (origin, name) =>
  /^react-native(-web|$)/.test(name) && /stack[\\/].*[\\/]InteractionManager/.test(origin);

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  (isOptionalAnimation(context.originModulePath, name) ||
    isWholeOfReactNative(context.originModulePath, name))
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A module runs when something of it is first used: the start needs less than half of them.
// This one's helper notes where the scripts come from, which only the first turn can tell.
const blockList = { [require.resolve('expo/src/winter/ImportMetaRegistry.ts')]: true };
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: { blockList } },
});

// What the PDF reader loads at run time.
config.resolver.assetExts.push('bcmap', 'wasm');

/**
 * The bundler gathers whatever two lazily loaded screens share in one script that every start has to
 * load, and with hundreds of screens that is almost everything. It has no setting for it. Without
 * that script each screen brings along what it needs, and what is there already is not run again.
 */
const keepSharedCodeWithScreens = () => {
  const file = require.resolve('@expo/metro-config/build/serializer/serializeChunks');
  const source = readFileSync(file, 'utf8');
  const changed = source.replace('= extractCommonChunk(', '= void (');
  if (changed === source) throw new Error('The bundler gathers shared code in another way now');
  const copy = new Module(file, module);
  copy.filename = file;
  copy.paths = Module._nodeModulePaths(dirname(file));
  copy._compile(changed, file);
  require(file).graphToSerialAssetsAsync = copy.exports.graphToSerialAssetsAsync;
};
keepSharedCodeWithScreens();

module.exports = config;
