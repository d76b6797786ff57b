import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

import { expo } from '../../../app.json';

// As installed: Android's build can take over an older bundle, whose version would ask for an update for ever.
export const appVersion = nativeApplicationVersion ?? expo.version;
export const buildNumber = nativeBuildVersion ?? expo.ios.buildNumber;
