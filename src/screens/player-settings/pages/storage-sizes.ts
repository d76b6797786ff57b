import type { Option } from '@/components/displays/setting-rows/label-value-drop-down';

const GIGABYTES = [
  0.25, 0.5, 0.75, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 7, 8, 9, 10, 12, 14, 16, 18, 20, 24, 32, 44, 50, 64, 128, 256,
  512, 1000,
];

/** Space that a player may use, in megabytes; 0 means no limit. */
export const STORAGE_SIZES: Option<number>[] = [
  { key: 0, label: 'Unlimited' },
  ...GIGABYTES.map((size) => ({ key: size * 1024, label: `${size} GB` })),
];
