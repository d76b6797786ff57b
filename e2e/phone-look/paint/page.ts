/** Writes a screen that is laid out as a page of absolutely placed boxes. */
import type { Box } from '../layout/lay-out';
import type { Typesetter } from '../layout/typesetter';
import type { Phone } from '../phone';
import { isList, scrolledBy } from '../scrolling';
import { div, FILL, px, tag } from './html';
import { looksOf } from './looks';
import { drawNative } from './natives';
import { drawKeyboard, drawSystemBars } from './system';
import { createTextPainter } from './texts';

export interface View {
  /** Shows lists scrolled to their end. */
  isAtEnd?: boolean;
  /** Types in the last field. */
  isTyping?: boolean;
  /** So many points more below the screen. */
  below?: number;
}

export function createPainter(
  typesetter: Typesetter,
  fontFiles: Record<string, string>,
  phone: Phone,
  { isAtEnd }: View,
) {
  const drawText = createTextPainter(typesetter, phone.os);
  const faces = Object.entries(fontFiles).map(
    ([family, file]) => `@font-face{font-family:'${family}';src:url('file://${file}');font-weight:100 900}`,
  );

  function offsetIn(list: Box | undefined, content: Box) {
    if (!list) return 0;
    return isAtEnd && isList(list) ? Math.max(0, content.height - list.height) : scrolledBy(list);
  }

  function draw(box: Box, around?: Box): string {
    const { style } = box;
    if (style.display === 'none' || style.opacity === 0) return '';
    const elevation = phone.os === 'android' ? (style.elevation ?? 0) * 1000 : 0;
    const inner = [
      drawNative(box, phone.os),
      box.runs ? drawText(box) : '',
      ...box.children.map((child) => draw(child, box)),
    ];
    const rules = {
      position: 'absolute',
      'box-sizing': 'border-box',
      left: px(box.x - (around?.border.left ?? 0)),
      top: px(box.y - (around?.border.top ?? 0) - offsetIn(around, box)),
      width: px(box.width),
      height: px(box.height),
      'z-index': elevation + (style.zIndex ?? 0),
      ...looksOf(box, phone.os),
      // Phones cut off what doesn't fit into the box of a text.
      'clip-path': box.runs && 'inset(0 -100vw)',
    };
    return div(rules, inner.join(''));
  }

  return function paint(windows: Box[], isTyping: boolean) {
    const ground = phone.theme === 'dark' ? '#000' : '#fff';
    const inner = windows.map((box, index) => div({ ...FILL, 'z-index': index }, draw(box)));
    const system = drawSystemBars(phone) + (isTyping ? drawKeyboard(phone) : '');
    const screen = { position: 'fixed', inset: 0, overflow: 'hidden', background: ground };
    return `<!doctype html><meta charset="utf-8">${tag('style', {}, `body{margin:0}${faces.join('')}`)}
${div(screen, inner.join('') + system)}`;
  };
}
