/*
 * Turns text into SVG paths, so that the finished picture refers to no font. Both exported
 * functions measure with widthOf and draw through outline: one centres a single line, the other
 * wraps the words and stacks the lines upwards from the lower margin.
 */
import { openSync, type Font } from 'fontkit';

/** Of the picture's width. */
const TEXT_SIZE = 1 / 11;
const MARGIN = 1 / 14;
const LINE_HEIGHT = 1.12;

const font = openSync(require.resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf')) as Font;

const widthOf = (line: string, size: number) => (font.layout(line).advanceWidth * size) / font.unitsPerEm;

function breakLines(text: string, fits: (line: string) => boolean) {
  return text.split(' ').reduce<string[]>((lines, word) => {
    const longer = `${lines.at(-1)} ${word}`;
    // The length check keeps the first word from being joined to "undefined". A word too wide for
    // the picture still gets a line of its own, as no word is split.
    return lines.length && fits(longer) ? [...lines.slice(0, -1), longer] : [...lines, word];
  }, []);
}

/** White words as outlines: no font has to be installed. */
function outline(line: string, left: number, y: number, size: number) {
  const scale = size / font.unitsPerEm;
  const { glyphs, positions } = font.layout(line);
  let x = 0;
  const outlines = glyphs.map((glyph, place) => {
    const shape = `<path transform="translate(${x} 0)" d="${glyph.path.toSVG()}"/>`;
    x += positions[place].xAdvance;
    return shape;
  });
  // Glyphs and their advances are in font units with y upwards; the negative scale turns them
  // over, as y runs down in SVG.
  return `<g fill="#fff" transform="translate(${left} ${y}) scale(${scale} ${-scale})">${outlines.join('')}</g>`;
}

/** One line around a middle. */
export const drawLine = (text: string, { x, y, size }: { x: number; y: number; size: number }) =>
  outline(text, x - widthOf(text, size) / 2, y, size);

/** Large words in the lower left corner. */
export function drawCaption(text: string, width: number, height: number) {
  const size = width * TEXT_SIZE;
  const margin = width * MARGIN;
  const lines = breakLines(text, (line) => widthOf(line, size) < width - 2 * margin);
  return lines
    .map((line, index) =>
      outline(line, margin, height - margin - (lines.length - 1 - index) * size * LINE_HEIGHT, size),
    )
    .join('');
}
