/** Measures texts with the app's own fonts, and breaks them into lines. */
import { readFileSync } from 'node:fs';

import { create, type Font } from 'fontkit';
import type { TextStyle } from 'react-native';

import type { Phone } from '../phone';

/** A piece of text in one style. */
export interface Run {
  text: string;
  style: TextStyle;
}

export interface Line {
  runs: Run[];
  width: number;
  height: number;
}

export type Typesetter = ReturnType<typeof createTypesetter>;

const DEFAULT_SIZE = 14;
/** At line breaks, after spaces, hyphens and dashes. */
const BREAKS = /(\n)|(?<=[\s–—-])(?!\s)/;
const ROUNDING = 0.01;

export const heightOf = (lines: Line[]) => lines.reduce((sum, { height }) => sum + height, 0);

/** `fontFiles` are the paths of the app's fonts under the names that its styles use. */
export function createTypesetter(fontFiles: Record<string, string>, os: Phone['os']) {
  const fonts = new Map<string, Font>();
  const widths = new Map<string, number>();
  const [usualFace] = Object.keys(fontFiles).filter((family) => /Regular/.test(fontFiles[family]));

  function hasOwnFace({ fontFamily = '', fontStyle, fontWeight }: TextStyle) {
    if (!fontFiles[fontFamily]) return false;
    // Android looks for a bold or slanted face, which these families lack, and then takes its own typeface.
    const isBold = fontWeight === 'bold' || Number(fontWeight) >= 700;
    return os === 'ios' || (fontStyle !== 'italic' && !isBold);
  }

  /** Without a face of the app, a text is in the system's typeface, here measured like the app's usual one. */
  function fontOf(style: TextStyle) {
    const face = hasOwnFace(style) ? style.fontFamily! : usualFace;
    if (!fonts.has(face)) fonts.set(face, create(readFileSync(fontFiles[face])) as Font);
    return { face, font: fonts.get(face)! };
  }

  function widthOf(text: string, style: TextStyle) {
    const { face, font } = fontOf(style);
    const key = `${face}|${text}`;
    if (!widths.has(key)) widths.set(key, font.layout(text).advanceWidth / font.unitsPerEm);
    return widths.get(key)! * (style.fontSize ?? DEFAULT_SIZE) + (style.letterSpacing ?? 0) * text.length;
  }

  function lineHeightOf(style: TextStyle) {
    const { ascent, descent, unitsPerEm } = fontOf(style).font;
    return style.lineHeight ?? ((ascent - descent) / unitsPerEm) * (style.fontSize ?? DEFAULT_SIZE);
  }

  /** Cuts a word that is wider than a whole line. */
  function cut(word: string, style: TextStyle, room: number) {
    const parts = [''];
    for (const letter of word) {
      const longer = parts.at(-1)! + letter;
      if (parts.at(-1) && widthOf(longer, style) > room) parts.push(letter);
      else parts[parts.length - 1] = longer;
    }
    return parts;
  }

  /** Ends a line with "…". It takes the whole width. */
  function shorten(line: Line, room: number): Line {
    const runs = line.runs.map((run) => ({ ...run }));
    const width = () => runs.reduce((sum, { text, style }) => sum + widthOf(text, style), 0);
    const isAlone = () => runs.length === 1 && runs[0].text === '…';
    runs.at(-1)!.text = `${runs.at(-1)!.text.trimEnd()}…`;
    while (width() > room && !isAlone()) {
      if (runs.at(-1)!.text === '…') {
        runs.pop();
        runs.at(-1)!.text += '…';
      } else runs.at(-1)!.text = `${runs.at(-1)!.text.slice(0, -2).trimEnd()}…`;
    }
    return { ...line, runs, width: room };
  }

  /** Lines of at most this width. If the text goes on after the last of them, it ends with "…". */
  function breakLines(runs: Run[], room = Infinity, maxLines = 0): Line[] {
    const lines: Line[] = [];
    /** Of the current line, with the space at its end. */
    let advance = 0;
    const begin = (style: TextStyle) => {
      lines.push({ runs: [], width: 0, height: lineHeightOf(style) });
      advance = 0;
    };
    const add = (text: string, style: TextStyle) => {
      const line = lines.at(-1)!;
      line.runs.push({ text, style });
      line.width = advance + widthOf(text.trimEnd(), style);
      line.height = Math.max(line.height, lineHeightOf(style));
      advance += widthOf(text, style);
    };
    for (const { text, style } of runs) {
      if (!lines.length) begin(style);
      for (const word of text.split(BREAKS).filter(Boolean)) {
        if (word === '\n') {
          begin(style);
          continue;
        }
        const width = widthOf(word.trimEnd(), style);
        if (advance > 0 && advance + width > room + ROUNDING) begin(style);
        const [first, ...rest] = width > room + ROUNDING ? cut(word, style, room) : [word];
        add(first, style);
        rest.forEach((part) => {
          begin(style);
          add(part, style);
        });
      }
    }
    if (!maxLines || lines.length <= maxLines) return lines;
    return [...lines.slice(0, maxLines - 1), shorten(lines[maxLines - 1], room)];
  }

  return { breakLines, hasOwnFace };
}
