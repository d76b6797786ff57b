/*
 * Lists the values offered for TV settings, each as a key with a label. Pickers show the `name`,
 * mark the option whose `key` equals the current value and hand that key back when it is chosen. A
 * changed key therefore changes what is stored and matched, while a changed name alters only the
 * text.
 */
import { translate } from '@/strings/translate';

/**
 * Undefined is a key in its own right: the age restriction uses it for the option without a limit.
 */
export type OptionKey = string | number | boolean | undefined;

/** A value of a TV setting, with its label. */
export interface TvOption<Key extends OptionKey = OptionKey> {
  /**
   * Matched with `===`, so the type counts: the mat size "10" is a text, and the number 10 would
   * not select it.
   */
  key: Key;
  name: string;
}

/**
 * Read once, when the module loads, so the labels below keep the texts that `translate` returned
 * then.
 */
const texts = translate('appleTVRemote').settingsScreen.settings;

/**
 * `as const` keeps each key as a literal type, so a picker's `onSelect` receives one of these
 * values and not just a string.
 */
export const AUTO_HIDE_DISPLAY_OPTIONS = [
  { key: 'ON', name: texts.on },
  { key: 'AUTO_HIDE', name: texts.autoHide },
  { key: 'OFF', name: texts.offFullscreen },
] as const;

/** Key: whether the area is hidden. */
export const DISCOVER_AREA_OPTIONS = [
  { key: true, name: texts.hidden },
  { key: false, name: texts.visible },
] as const;

export const PLAYBACK_MODE_OPTIONS = [
  { key: 'NONE', name: texts.normal },
  { key: 'REPEAT', name: texts.loop },
  { key: 'SHUFFLE', name: texts.shuffle },
] as const;

export const IMAGE_KEN_BURNS_DIRECTION_OPTIONS = [
  { key: 'CENTER', name: texts.fromCenter },
  { key: 'LEFT_TOP', name: texts.fromTopLeft },
  { key: 'RIGHT_BOTTOM', name: texts.fromBottomRight },
] as const;

/** In seconds. */
export const PLAYBACK_DURATION_OPTIONS: TvOption<number>[] = [
  { key: 15, name: '15 seconds' },
  { key: 30, name: '30 seconds' },
  { key: 60, name: '1 minute' },
  { key: 120, name: '2 minutes' },
  { key: 300, name: '5 minutes' },
  { key: 600, name: '10 minutes' },
  { key: 900, name: '15 minutes' },
  { key: 1800, name: '30 minutes' },
  { key: 3600, name: '1 hour' },
];

export const KEN_BURNS_SPEED_OPTIONS: TvOption<number>[] = [0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4].map((key) => ({
  key,
  name: `x${key}`,
}));

/** Divided instead of summed up: rounding errors would make the key differ from the number parsed from "1.7". */
export const KEN_BURNS_ZOOM_OPTIONS: TvOption<number>[] = Array.from({ length: 20 }, (_, index) => {
  // Whole per cents keep the steps exact: index 0 gives 105 and the key 1.05, index 13 gives 170
  // and 1.7, and index 19 gives 200 and 2.
  const percent = 105 + 5 * index;
  return { key: percent / 100, name: `${percent}%` };
});

/** Key: the highest rating that still plays. */
export const AGE_RESTRICTION_OPTIONS = [
  { key: undefined, name: texts.filters.all },
  { key: 'E', name: texts.filters.t },
  { key: 'T', name: texts.filters.m },
  { key: 'M', name: texts.filters.a },
  { key: 'A', name: texts.filters.allow },
] as const;

/** In per cent. */
export const MAT_SIZE_OPTIONS: TvOption<string>[] = [
  { key: '10', name: texts.small },
  { key: '20', name: texts.medium },
  { key: '30', name: texts.large },
];

/**
 * `blur` is not a colour, so a key from this list cannot be used as one without checking for it.
 */
export const MAT_COLOR_OPTIONS: TvOption<string>[] = [
  { key: '#FFFFFF', name: texts.white },
  { key: '#000000', name: texts.black },
  { key: '#6F6F6F', name: texts.grey },
  { key: 'blur', name: texts.blurBackground },
];

/** Clockwise. */
export const DISPLAY_ROTATION_OPTIONS: TvOption<number>[] = [0, 90, 180, 270].map((key) => ({
  key,
  name: `${key}˚CW`,
}));
