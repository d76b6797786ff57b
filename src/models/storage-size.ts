/*
 * Turns byte counts into display text with units of 1024. The formatters differ in range and
 * decimals, and getStorageText joins two amounts fixed to gigabytes.
 */
import { translate } from '@/strings/translate';

import type { CurrentStatus } from './display';

const KILOBYTE = 1024;
const MEGABYTE = KILOBYTE * 1024;
const GIGABYTE = MEGABYTE * 1024;

export const bytesToGigabytes = (bytes: number) => (bytes / GIGABYTE).toFixed(3);

/** Undefined from 1024 GB on. */
export function bytesToString(bytes: number): string | undefined {
  // The limit is tested before rounding, so 1048575 bytes gives "1024 KB", not "1.0 MB".
  if (bytes < MEGABYTE) return `${(bytes / KILOBYTE).toFixed(0)} KB`;
  if (bytes < GIGABYTE) return `${(bytes / MEGABYTE).toFixed(1)} MB`;
  return bytes < GIGABYTE * 1024 ? `${(bytes / GIGABYTE).toFixed(2)} GB` : undefined;
}

const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

/** "1.50 KB": two decimals, except for "0 Bytes". */
export function formatByteSize(bytes: number): string {
  // Zero reaches not even the first unit, so the search below would return -1 and name no unit.
  if (!bytes) return '0 Bytes';
  // 1536 reaches 1 and 1024 but not 1048576, so power is 1 and the text "1.50 KB". Larger amounts
  // than terabytes stay in TB.
  const power = UNITS.findLastIndex((_, index) => bytes >= KILOBYTE ** index);
  return `${(bytes / KILOBYTE ** power).toFixed(2)} ${UNITS[power]}`;
}

/** Free and used storage of an older player; null until it has reported them. */
export function getStorageText(status: CurrentStatus | null | undefined): string | null {
  const { FreeStorageBytes: free, UsedStorageBytes: used } = status ?? {};
  // Compares with undefined so that a full disk with 0 free bytes still gets a text.
  if (free === undefined || used === undefined) return null;
  const texts = translate('screens.remote.statuses');
  return `${texts.free}: ${bytesToGigabytes(free)} GB ${texts.used}: ${bytesToGigabytes(used)} GB`;
}
