/** Names what is plainly wrong in a layout. What can't be told surely isn't named. */
import { sourceOf } from './elements';
import type { Box } from './layout/lay-out';
import { heightOf, type Typesetter } from './layout/typesetter';

/** Phones round the heights of lines to whole pixels. */
const TOLERANCE = 2;
const MOST_LETTERS = 40;

/** Icons are texts in private letters. */
const isWord = (text: string) => /[^\s\uE000-\uF8FF]/.test(text);

export const textOf = ({ runs, children }: Box): string =>
  runs ? runs.map(({ text }) => text).join('') : children.map(textOf).filter(isWord).join(' ');

export function nameOf(box: Box) {
  const text = textOf(box);
  if (isWord(text)) return `“${text.slice(0, MOST_LETTERS)}”`;
  return box.runs ? 'an icon' : `a picture (${sourceOf(box.element)?.uri?.split('/').at(-1)})`;
}

/** Also what only screen readers have: it is one point wide. */
const isFolded = ({ style }: Box) =>
  style.display === 'none' ||
  style.opacity === 0 ||
  [style.width, style.height, style.maxWidth, style.maxHeight].some((size) => size === 0 || size === 1);

/** A clipping box of a set height shows only the beginning of what is in it. */
const isPeephole = ({ style }: Box) =>
  style.overflow === 'hidden' && (style.height !== undefined || style.maxHeight !== undefined);

const showsSomething = (box: Box) =>
  box.runs
    ? Boolean(textOf(box).trim())
    : /Image$/.test(box.element.type) && Boolean(sourceOf(box.element)?.uri);

const HEIGHTS = [
  'height',
  'maxHeight',
  'flex',
  'flexGrow',
  'flexShrink',
  'aspectRatio',
  'inset',
  'bottom',
] as const;

const takesHeightFromContent = ({ element, style }: Box, around?: Box) =>
  element.type !== 'RCTScrollView' &&
  !around?.style.flexDirection?.startsWith('row') &&
  HEIGHTS.every((key) => style[key] === undefined);

/** If the content was measured at another width, its box is too low for it. */
function hangsOut({ y, height, style }: Box, box: Box) {
  const isMoved = [style.margin, style.marginVertical, style.marginBottom].some(
    (margin) => Number(margin) < 0,
  );
  return style.position !== 'absolute' && !isMoved && y + height > box.height + TOLERANCE;
}

export function createCritic({ breakLines, hasOwnFace }: Typesetter) {
  function isCutOff({ runs = [], border, padding, width, height, element }: Box) {
    const { adjustsFontSizeToFit, multiline, numberOfLines } = element.props;
    // The system's typeface is only guessed here.
    if (adjustsFontSizeToFit || !runs.every(({ style }) => hasOwnFace(style))) return false;
    const isField = element.type === 'TextInput';
    if (isField && multiline) return false;
    const room = width - border.left - padding.left - padding.right - border.right;
    const lines = breakLines(runs, isField ? Infinity : room + 0.5, numberOfLines);
    return heightOf(lines) > height - border.top - padding.top - padding.bottom - border.bottom + TOLERANCE;
  }

  function judge(box: Box, isBehindPeephole: boolean): string[] {
    if (!showsSomething(box)) return [];
    const missing = (['width', 'height'] as const).filter((side) => box[side] < 1);
    if (missing.length) return [`${nameOf(box)} has no ${missing.join(' and no ')}`];
    const isForeign = box.runs?.some(({ text, style }) => isWord(text) && !hasOwnFace(style));
    if (isForeign) return [`${nameOf(box)} is in the system's typeface`];
    if (!box.runs || isBehindPeephole || !isCutOff(box)) return [];
    return [`${nameOf(box)} is cut off: its box is only ${Math.round(box.height)} points high`];
  }

  function look(box: Box, around?: Box, isBehindPeephole = false): string[] {
    if (isFolded(box)) return [];
    const hanging = takesHeightFromContent(box, around)
      ? box.children.filter((child) => hangsOut(child, box))
      : [];
    const isBehind = isBehindPeephole || isPeephole(box);
    return [
      ...judge(box, isBehindPeephole),
      ...hanging
        .filter((child) => isWord(textOf(child)))
        .map((child) => `${nameOf(child)} hangs out of its box`),
      ...box.children.flatMap((child) => look(child, box, isBehind)),
    ];
  }

  return (windows: Box[]) => [...new Set(windows.flatMap((box) => look(box)))];
}
