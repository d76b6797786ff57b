/** Six colours each, from the darkest to the lightest. */
export const PALETTES = {
  ember: ['#1c0f1f', '#5b1a3a', '#a8324a', '#e8663c', '#f7a65a', '#fde3b8'],
  lagoon: ['#06202b', '#0d4150', '#157a7e', '#3fb39d', '#9fdcc0', '#f1f7e4'],
  plum: ['#190b28', '#3d1b5b', '#75369b', '#c065b4', '#f0a3c0', '#fde8e4'],
  meadow: ['#10231a', '#21472f', '#4a7c45', '#93b15c', '#d9cf7a', '#f8f0cf'],
  slate: ['#12161d', '#2b3542', '#53657a', '#8ea1b3', '#c9d3da', '#f3f3ee'],
  coral: ['#24202e', '#4d3b5c', '#b2526f', '#f07c6c', '#f9b69a', '#fdeee0'],
  citrus: ['#1b2a22', '#17594a', '#2e9a76', '#f2b134', '#f6d365', '#fdf6dc'],
  cobalt: ['#070d2e', '#142369', '#2a4bd0', '#5f8bf5', '#a9cbfb', '#f3f5fb'],
  rust: ['#20130d', '#5a2c17', '#a14e23', '#d68a45', '#e8c38a', '#f7ecd8'],
  orchid: ['#0f1030', '#33256b', '#6b44c0', '#b36be3', '#f2a1d8', '#ffe9e4'],
  mint: ['#14272f', '#2a5560', '#5f9ea0', '#a4d4c5', '#f3c5a5', '#fbf3e6'],
  noir: ['#0b0b0d', '#26262a', '#55555c', '#9b9a9c', '#d6d3cd', '#f6f3ec'],
  sorbet: ['#3a1d4f', '#81316c', '#d54f7c', '#ff8c7a', '#ffc78f', '#fff3d6'],
  bauhaus: ['#1d1d2b', '#1f4e8c', '#d8402f', '#eeaf2c', '#e9ddc7', '#f8f3e6'],
  aurora: ['#041418', '#0c3b3f', '#128a6c', '#57d68d', '#b6f09c', '#eefbe8'],
  dawn: ['#1e2140', '#4a4a83', '#9b6fa3', '#e899a0', '#f8c9a4', '#fdf0d8'],
} as const;

export type PaletteName = keyof typeof PALETTES;

/**
 * The order counts: recipes.ts picks a palette by its place in this list, so a palette that is
 * added in between or moved gives numbered pictures other colours.
 */
export const PALETTE_NAMES = Object.keys(PALETTES) as PaletteName[];

/**
 * Needs the form #rrggbb; a short form such as #fff or one with opacity would be misread.
 */
const channels = (color: string) => [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16));

/**
 * A share of 0 gives the first colour, 1 the second. From #000000 to #ffffff with 0.35 each
 * channel becomes 89.25, rounded to 89, so the result is #595959.
 */
export function mix(from: string, to: string, share: number) {
  const end = channels(to);
  const mixed = channels(from).map((value, index) => Math.round(value + (end[index] - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** A colour anywhere along a palette; 0 is its darkest, 1 its lightest. */
export function shade(colors: readonly string[], position: number) {
  // Stopping just short of 1 keeps index + 1 inside the palette. With six colours, 0.5 becomes
  // place 2.5, which is halfway between the third and the fourth colour.
  const place = Math.min(0.9999, Math.max(0, position)) * (colors.length - 1);
  const index = Math.floor(place);
  return mix(colors[index], colors[index + 1], place - index);
}
