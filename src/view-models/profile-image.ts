/*
 * Chooses between a member's own picture, its link completed first, and a bundled one picked by
 * the remainder of the id.
 */
import type { ImageSourcePropType } from 'react-native';

import { normilizeLink } from './media-links';

/**
 * The position decides who gets which picture, so reordering or adding entries changes members'
 * defaults.
 */
const defaultPictures = [
  () => require('@/assets/default-profile-pics/profile0.png'),
  () => require('@/assets/default-profile-pics/profile1.png'),
  () => require('@/assets/default-profile-pics/profile2.png'),
  () => require('@/assets/default-profile-pics/profile3.png'),
  () => require('@/assets/default-profile-pics/profile4.png'),
  () => require('@/assets/default-profile-pics/profile5.png'),
  () => require('@/assets/default-profile-pics/profile6.png'),
  () => require('@/assets/default-profile-pics/profile7.png'),
];

/** A member's own picture, else one of eight defaults, which is always the same for the same id. */
export function getProfileImage(
  path: string | null | undefined,
  userId?: number | string,
  forceDefault = false,
): ImageSourcePropType | undefined {
  if (path && !forceDefault) return { uri: normilizeLink(path) };
  // Id 13 leaves 5 and gets profile5.png; a missing or non-numeric id becomes NaN, matches no
  // entry and yields undefined.
  return defaultPictures[Number(userId ?? NaN) % defaultPictures.length]?.();
}
