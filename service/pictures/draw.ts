import { createRandom } from '../world/random';
import { PALETTES, type PaletteName } from './palettes';
import { portrait } from './portrait';
import { STYLES } from './styles';
import { linear, shape } from './svg';

const DRAWINGS = { ...STYLES, portrait };

/** All that a picture needs to be drawn again, the same every time. */
export interface Recipe {
  style: keyof typeof DRAWINGS;
  palette: PaletteName;
  seed: number;
  width: number;
  height: number;
  /** Dims the picture, for white text on it. */
  isDimmed?: boolean;
}

export function drawSvg({ style, palette, seed, width, height, isDimmed }: Recipe, moment = 0) {
  const drawing = DRAWINGS[style]({
    width,
    height,
    random: createRandom(seed),
    colors: PALETTES[palette],
    moment,
  });
  const veil = isDimmed
    ? linear('veil', ['#00000040', '#000000a0']) + shape('rect', { width, height, fill: 'url(#veil)' })
    : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${drawing}${veil}</svg>`;
}
