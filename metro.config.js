const { getDefaultConfig } = require('expo/metro-config');

const { splitSharedCode } = require('./scripts/bundle/split-shared-code');

const config = getDefaultConfig(__dirname);

// Evaluates modules on first use, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// For the QR code reader, which browsers lack.
config.resolver.assetExts.push('wasm');

// On phones, react-native-screens detaches the screens below the shown one. In browsers, they would lose their size,
// so that lists lose their scroll position and tabs the pages beside them. `navigation/screen-layout` hides them there.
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
