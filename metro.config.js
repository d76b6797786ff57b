const { getDefaultConfig } = require('expo/metro-config');

const { splitSharedCode } = require('./scripts/bundle/split-shared-code');

const config = getDefaultConfig(__dirname);

// A module is evaluated when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The reader of codes that browsers lack.
config.resolver.assetExts.push('wasm');

// On phones it takes the screens below the shown one off the screen. In browsers they would lose their sizes with that:
// lists their place, and tabs their neighbours. `navigation/screen-layout` hides them there.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-screens'
    ? { type: 'sourceFile', filePath: require.resolve('./scripts/bundle/no-screens') }
    : context.resolveRequest(context, name, platform);

const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...args) => {
  const bundle = await serialize(...args);
  const isWebBuild = args[2].transformOptions.platform === 'web' && bundle.artifacts;
  return isWebBuild ? { ...bundle, artifacts: splitSharedCode(bundle.artifacts) } : bundle;
};

module.exports = config;
