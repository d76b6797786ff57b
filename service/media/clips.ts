import type { PaletteName } from '../pictures/palettes';
import type { StyleName } from '../pictures/styles';

/** A looping film beside this file. The script in scripts/media draws them anew from this table. */
export interface Clip {
  name: string;
  style: StyleName;
  palette: PaletteName;
  seed: number;
  width: number;
  height: number;
  seconds: number;
  /** Played over and over, for a film that is worth a jump. */
  rounds?: number;
  hasSound?: boolean;
  /** Stored rotated, with this `portrait_submode`. */
  submode?: 2 | 3 | 4;
}

const landscape = { width: 960, height: 540 };
const portrait = { width: 540, height: 960 };

export const CLIPS: readonly Clip[] = [
  {
    name: 'slow-silk',
    style: 'ribbons',
    palette: 'lagoon',
    seed: 11,
    seconds: 6,
    hasSound: true,
    ...landscape,
  },
  { name: 'warm-breath', style: 'auras', palette: 'ember', seed: 4, seconds: 6, ...portrait },
  { name: 'return-path', style: 'orbits', palette: 'cobalt', seed: 21, seconds: 6, ...landscape },
  { name: 'seven-ridges', style: 'dunes', palette: 'dawn', seed: 8, seconds: 6, ...landscape },
  { name: 'canyon-light', style: 'papercut', palette: 'coral', seed: 15, seconds: 6, ...portrait },
  { name: 'folded-weather', style: 'facets', palette: 'orchid', seed: 33, seconds: 5, ...landscape },
  { name: 'slow-machine', style: 'spiro', palette: 'aurora', seed: 17, seconds: 6, ...landscape },
  { name: 'night-garden', style: 'garden', palette: 'plum', seed: 26, seconds: 5, ...portrait },
  {
    name: 'low-tide',
    style: 'contours',
    palette: 'mint',
    seed: 42,
    seconds: 5,
    hasSound: true,
    ...landscape,
  },
  { name: 'glasshouse', style: 'cells', palette: 'citrus', seed: 19, seconds: 5, ...landscape },
  { name: 'blue-hour', style: 'dusk', palette: 'sorbet', seed: 5, seconds: 4, ...portrait },
  {
    name: 'dark-site',
    style: 'stars',
    palette: 'slate',
    seed: 9,
    seconds: 4,
    rounds: 16,
    hasSound: true,
    ...landscape,
  },
];

/** The same films as their makers have uploaded them for screens that stand upright. */
export const TURNED_CLIPS: readonly Clip[] = [
  { name: 'canyon-right', submode: 2 as const },
  { name: 'canyon-left', submode: 3 as const },
  { name: 'canyon-down', submode: 4 as const },
].map((turn) => ({ ...CLIPS[4], ...turn }));

const wide = { width: 1024, height: 640, seconds: 6 };

/** For the landing screen: the middle of each fills a phone, the whole of it a computer's screen. */
export const LANDING_CLIPS: readonly Clip[] = [
  { name: 'landing-glow', style: 'auras', palette: 'ember', seed: 4, ...wide },
  { name: 'landing-canyon', style: 'papercut', palette: 'coral', seed: 15, ...wide },
  { name: 'landing-dusk', style: 'dusk', palette: 'sorbet', seed: 5, ...wide },
];
