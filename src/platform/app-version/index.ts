/** The version of this release. */
import { expo } from '../../../app.json';

export const appVersion: string = expo.version;
export const buildNumber: string = expo.ios.buildNumber;
