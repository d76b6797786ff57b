/**
 * Bundles the empty page with the app's own transform options, and watches the folder three levels
 * up.
 */
const path = require('path');

const { getDefaultConfig } = require('expo/metro-config');

const { transformer } = require('../../../metro.config');

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../..')];
config.transformer.getTransformOptions = transformer.getTransformOptions;

module.exports = config;
