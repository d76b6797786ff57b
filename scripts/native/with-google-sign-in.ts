import { type ConfigPlugin, withPlugins } from 'expo/config-plugins';
import { require as load } from 'tsx/cjs/api';

import type * as Settings from '../../src/environment/settings';

const { GOOGLE_SIGN_IN }: typeof Settings = load('../../src/environment/settings.ts', __filename);

/** Google answers at the client id, read backwards. Its client ends the app if the project doesn't know this scheme. */
const iosUrlScheme = GOOGLE_SIGN_IN.iosClientId.split('.').reverse().join('.');

const withGoogleSignIn: ConfigPlugin = (config) =>
  withPlugins(config, [['@react-native-google-signin/google-signin', { iosUrlScheme }]]);

export default withGoogleSignIn;
