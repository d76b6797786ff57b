import { createRandom } from '../world/random';
import { drawCaption } from './caption';
import { PALETTES, type PaletteName } from './palettes';
import { portrait } from './portrait';
import { SCENES } from './scenes';
import { STYLES } from './styles';
import { linear, shape } from './svg';

const DRAWINGS = { ...STYLES, ...SCENES, portrait };

/** All that a picture needs to be drawn again, the same every time. */
export interface Recipe {
  style: keyof typeof DRAWINGS;
  palette: PaletteName;
  seed: number;
  width: number;
  height: number;
  /** Dims the picture, for white text on it. */
  isDimmed?: boolean;
  /** Words in the picture itself, which dims it too. */
  caption?: string;
}

export function drawSvg({ style, palette, seed, width, height, isDimmed, caption }: Recipe, moment = 0) {
  const drawing = DRAWINGS[style]({
    width,
    height,
    random: createRandom(seed),
    colors: PALETTES[palette],
    moment,
  });
  const veil =
    isDimmed || caption
      ? linear('veil', ['#00000040', '#000000a0']) + shape('rect', { width, height, fill: 'url(#veil)' })
      : '';
  const words = caption ? drawCaption(caption, width, height) : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${drawing}${veil}${words}</svg>`;
}
