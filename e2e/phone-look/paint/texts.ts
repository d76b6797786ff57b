import type { Box } from '../layout/lay-out';
import { heightOf, type Line, type Run, type Typesetter } from '../layout/typesetter';
import type { Phone } from '../phone';
import { colorOf, div, px, type Rules, tag, text } from './html';

/** Of the free room, how much is left of a line. */
const ALIGNMENTS: Record<string, number> = { center: 0.5, right: 1, end: 1 };
/** Phones stop there when they shrink a text to fit. */
const SMALLEST_SIZE = 4;

function shrink(runs: Run[], scale: number): Run[] {
  return runs.map(({ text: words, style }) => {
    const { fontSize = 14, lineHeight } = style;
    const smaller = { fontSize: fontSize * scale, lineHeight: lineHeight && lineHeight * scale };
    return { text: words, style: { ...style, ...smaller } };
  });
}

export function createTextPainter({ breakLines, hasOwnFace }: Typesetter, os: Phone['os']) {
  function linesOf({ element, runs = [] }: Box, width: number, height: number): Line[] {
    const { adjustsFontSizeToFit, multiline, numberOfLines = 0 } = element.props;
    if (element.type === 'TextInput') return breakLines(runs, multiline ? width : Infinity);
    const room = width + 0.5;
    if (!adjustsFontSizeToFit) return breakLines(runs, room, numberOfLines);
    for (let scale = 1; ; scale -= 0.05) {
      const smaller = shrink(runs, scale);
      const lines = breakLines(smaller, room);
      const fits = lines.length <= (numberOfLines || Infinity) && heightOf(lines) <= height + 0.5;
      const isSmallest = smaller.some(({ style }) => style.fontSize! <= SMALLEST_SIZE);
      if (fits || isSmallest) return lines.slice(0, numberOfLines || undefined);
    }
  }

  function drawRun({ text: words, style }: Run) {
    const isOwn = hasOwnFace(style);
    const { textShadowRadius, textShadowOffset: offset } = style;
    // iPhones draw no shadow without an offset.
    const hasShadow = textShadowRadius && (os === 'android' || offset);
    const shadow = [offset?.width ?? 0, offset?.height ?? 0, textShadowRadius].map(px).join(' ');
    const rules: Rules = {
      color: colorOf(style.color) ?? '#000',
      'font-family': isOwn ? `'${style.fontFamily}'` : 'sans-serif',
      'font-size': px(style.fontSize ?? 14),
      'font-weight': isOwn ? undefined : style.fontWeight,
      'font-style': isOwn ? undefined : style.fontStyle,
      'letter-spacing': px(style.letterSpacing),
      'text-decoration': style.textDecorationLine,
      'text-shadow': hasShadow && `${shadow} ${colorOf(style.textShadowColor) ?? '#000'}`,
    };
    return tag('span', rules, text(words));
  }

  return function drawText(box: Box) {
    const { border, padding, style, element } = box;
    const width = box.width - border.left - padding.left - padding.right - border.right;
    const height = box.height - border.top - padding.top - padding.bottom - border.bottom;
    const lines = linesOf(box, width, height);
    const isField = element.type === 'TextInput' && !element.props.multiline;
    const isCentred = isField || style.textAlignVertical === 'center';
    let top = padding.top + (isCentred ? (height - heightOf(lines)) / 2 : 0);
    const drawn = lines.map((line) => {
      const left = padding.left + Math.max(0, width - line.width) * (ALIGNMENTS[style.textAlign ?? ''] ?? 0);
      const rules: Rules = {
        position: 'absolute',
        'white-space': 'pre',
        left: px(left),
        top: px(top),
        height: px(line.height),
        'line-height': px(line.height),
        // Without a size of its own, the line doesn't push small texts down.
        'font-size': 0,
      };
      top += line.height;
      return div(rules, line.runs.map(drawRun).join(''));
    });
    return drawn.join('');
  };
}
