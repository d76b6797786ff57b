import { openSync, type Font } from 'fontkit';

/** Of the picture's width. */
const TEXT_SIZE = 1 / 11;
const MARGIN = 1 / 14;
const LINE_HEIGHT = 1.12;

const font = openSync(require.resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf')) as Font;

function breakLines(text: string, fits: (line: string) => boolean) {
  return text.split(' ').reduce<string[]>((lines, word) => {
    const longer = `${lines.at(-1)} ${word}`;
    return lines.length && fits(longer) ? [...lines.slice(0, -1), longer] : [...lines, word];
  }, []);
}

/** Large white words in the lower left corner, as outlines: no font has to be installed. */
export function drawCaption(text: string, width: number, height: number) {
  const scale = (width * TEXT_SIZE) / font.unitsPerEm;
  const margin = width * MARGIN;
  const lines = breakLines(text, (line) => font.layout(line).advanceWidth * scale < width - 2 * margin);
  return lines
    .map((line, index) => {
      const y = height - margin - (lines.length - 1 - index) * width * TEXT_SIZE * LINE_HEIGHT;
      const { glyphs, positions } = font.layout(line);
      let x = 0;
      const outlines = glyphs.map((glyph, place) => {
        const outline = `<path transform="translate(${x} 0)" d="${glyph.path.toSVG()}"/>`;
        x += positions[place].xAdvance;
        return outline;
      });
      return `<g fill="#fff" transform="translate(${margin} ${y}) scale(${scale} ${-scale})">${outlines.join('')}</g>`;
    })
    .join('');
}
