/** A hint of what the system draws over the app: its bars, which must cover nothing, and the keyboard. */
import type { Phone } from '../phone';
import { div, px } from './html';

const ABOVE_ALL = 1e9;
const BAR = { position: 'absolute', 'mix-blend-mode': 'difference', color: '#ccc', 'z-index': ABOVE_ALL };

function statusBar({ insets }: Phone) {
  const words = { ...BAR, font: '600 14px sans-serif', 'line-height': px(insets.top), top: 0 };
  return div({ ...words, left: '28px' }, '9:41') + div({ ...words, right: '24px' }, '▮▮▮');
}

function buttons({ insets, width }: Phone) {
  const row = { display: 'flex', 'justify-content': 'space-evenly', 'line-height': px(insets.bottom) };
  return div({ ...BAR, ...row, bottom: 0, width: px(width) }, '<b>◁</b><b>○</b><b>□</b>');
}

function homeIndicator({ height, width }: Phone) {
  const size = { height: '5px', width: '134px', 'border-radius': '3px' };
  return div({ ...BAR, ...size, background: '#ccc', top: px(height - 13), left: px(width / 2 - 67) });
}

export function drawKeyboard({ height, insets, keyboard }: Phone) {
  const top = height - insets.bottom - keyboard;
  const row = {
    margin: '8px 4px',
    height: px(keyboard / 5 - 8),
    'border-radius': '6px',
    background: '#9994',
  };
  const plate = {
    position: 'absolute',
    inset: `${top}px 0 0`,
    background: '#667d',
    'z-index': ABOVE_ALL - 1,
  };
  return div(plate, div(row).repeat(5));
}

export const drawSystemBars = (phone: Phone) =>
  statusBar(phone) + (phone.os === 'android' ? buttons(phone) : homeIndicator(phone));
