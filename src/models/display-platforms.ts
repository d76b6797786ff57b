import type { IconName } from '@/theme/icon-names';

import type { DisplayDevice, DisplayPlatform } from './display';

const TV_PLATFORMS = {
  TV_OS: 'tvOS',
  WEB_OS: 'webOS',
  ANDROID_TV: 'androidTV',
  /** Samsung's TV app; `TIZEN` is the older player of the same maker. */
  TIZEN_AA_TV: 'tizenAATV',
  WEB_PLAYER: 'webPlayer',
  TIZEN: 'tizen',
  MINIX: 'minix',
} as const satisfies Record<string, DisplayPlatform>;

const { TV_OS, WEB_OS, ANDROID_TV, TIZEN_AA_TV, WEB_PLAYER, TIZEN, MINIX } = TV_PLATFORMS;
const TV_APPS: unknown[] = [TV_OS, WEB_OS, ANDROID_TV, TIZEN_AA_TV];

/** TV apps and older players take different commands and have different remotes; the browser's player is neither. */
export const detectTVType = (platform: string | null | undefined) => ({
  isAppleTV: platform === TV_OS,
  isLGTV: platform === WEB_OS,
  isTizenTV: platform === TIZEN_AA_TV,
  isAndroidTV: platform === ANDROID_TV,
  isWebPlayer: platform === WEB_PLAYER,
  isTizen: platform === TIZEN,
  isMinix: platform === MINIX,
  isNewTVPlatform: TV_APPS.includes(platform),
  isOldTVPlatform: platform === TIZEN || platform === MINIX,
});

interface Steered extends Partial<Pick<DisplayDevice, 'platform' | 'settings'>> {
  /** Only a group has these. */
  devices?: DisplayDevice[];
}

/**
 * Samsung's older player; some of them report their platform only in the settings. Never a group: the platform in its
 * settings is that of one of its players.
 */
export function isTizenPlayer({ platform, settings, devices }: Steered) {
  if (devices) return false;
  const { Platform: reported } = (settings?.Info ?? {}) as { Platform?: string | null };
  return platform === TIZEN || reported?.split('-')[0] === 'Tizen';
}

const ICONS: Partial<Record<DisplayPlatform, IconName>> = {
  tvOS: 'apple-tv',
  webOS: 'lg-tv',
  androidTV: 'android-tv',
  tizen: 'samsung-tv',
  tizenAATV: 'samsung-tv',
};

/** The icon of a display's platform; the large one of Apple TV is Apple's logo. */
export function getDeviceIcon(platform: DisplayPlatform | undefined, large = false): IconName {
  if (platform === 'tvOS' && large) return 'Apple';
  return (platform && ICONS[platform]) ?? 'display';
}
