import type { IconName } from '@/theme/icon-names';

import type { DisplayPlatform } from './display';

export const TV_PLATFORMS = {
  TV_OS: 'tvOS',
  WEB_OS: 'webOS',
  ANDROID_TV: 'androidTV',
  /** Samsung's TV app; `TIZEN` is the older player of the same maker. */
  TIZEN_AA_TV: 'tizenAATV',
  WEB_PLAYER: 'webPlayer',
  TIZEN: 'tizen',
  MINIX: 'minix',
} as const satisfies Record<string, DisplayPlatform>;

const TV_APPS: readonly (string | undefined)[] = ['tvOS', 'webOS', 'androidTV', 'tizenAATV'];

/**
 * TV apps take commands through the service and have the TV remote; older players take words of their own and
 * have the other remote. The browser's player is neither.
 */
export function detectTVType(platform: string | null | undefined) {
  return {
    isAppleTV: platform === 'tvOS',
    isLGTV: platform === 'webOS',
    isTizenTV: platform === 'tizenAATV',
    isAndroidTV: platform === 'androidTV',
    isWebPlayer: platform === 'webPlayer',
    isTizen: platform === 'tizen',
    isMinix: platform === 'minix',
    isNewTVPlatform: TV_APPS.includes(platform ?? undefined),
    isOldTVPlatform: platform === 'tizen' || platform === 'minix',
  };
}

const ICONS: Partial<Record<DisplayPlatform, IconName>> = {
  tvOS: 'apple-tv',
  webOS: 'lg-tv',
  androidTV: 'android-tv',
  tizen: 'samsung-tv',
  tizenAATV: 'samsung-tv',
};

/** The mark of a display's platform; the large one of Apple TV is the maker's own. */
export function getDeviceIcon(platform: DisplayPlatform | undefined, large = false): IconName {
  if (platform === 'tvOS' && large) return 'Apple';
  return (platform && ICONS[platform]) ?? 'display';
}
