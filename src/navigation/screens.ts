/**
 * What each screen name of the route tree shows. A new screen takes one line here:
 *
 *   ScreenName: lazyScreen(() => import('@/screens/<area>/<screen>'), 'ExportedComponent'),
 *
 * A screen reads its parameters with `useRoute()`. Until it has its line, a placeholder stands in its place.
 */
import type { ScreenName } from '@/routes/route-names';

import { lazyScreen, type LazyScreen } from './lazy-screen';

export const SCREENS: Partial<Record<ScreenName, LazyScreen>> = {
  Home: lazyScreen(() => import('@/screens/home/home'), 'Home'),
  InnerBrowser: lazyScreen(() => import('@/screens/inner-browser/inner-browser'), 'InnerBrowser'),
  SettingsTabs: lazyScreen(() => import('@/screens/display-settings/settings-tabs'), 'SettingsTabs'),
};
