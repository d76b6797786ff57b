import type { IconName } from '@/theme/icon-names';

import type { DisplayDevice } from './display';

const ICONS: Partial<Record<DisplayDevice['platform'], IconName>> = {
  tvOS: 'apple-tv',
  webOS: 'lg-tv',
  androidTV: 'android-tv',
  tizen: 'samsung-tv',
  tizenAATV: 'samsung-tv',
};

/** The mark of a display's platform; the large one of Apple TV is the maker's own. */
export function getDeviceIcon(platform: DisplayDevice['platform'] | undefined, large = false): IconName {
  if (platform === 'tvOS' && large) return 'Apple';
  return (platform && ICONS[platform]) ?? 'display';
}
