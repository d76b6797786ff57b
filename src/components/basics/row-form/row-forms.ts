/** How much of the width a row above the tabs takes, in per cent. As an arrow it is as narrow as its owner says. */
const WIDTHS = { full: 100, half: 50 } as const;

export type RowForm = keyof typeof WIDTHS | 'arrow';

/** Points a second. */
const FLING = 100;

export const widthOf = (form: RowForm, arrowWidth: number): number =>
  form === 'arrow' ? arrowWidth : WIDTHS[form];

export const isFling = (speed: number) => Math.abs(speed) > FLING;

/** What a sideways drag leaves behind: a quick one goes where the finger went, a slow one to the nearest form. */
export function formAfterDrag(width: number, travel: number, speed: number): RowForm {
  if (isFling(speed)) return travel > 0 ? 'arrow' : 'full';
  if (width >= 75) return 'full';
  return width >= 35 ? 'half' : 'arrow';
}

/** The width follows the finger, and goes on while it is held away from where it started. */
export function widthWhileDragged(
  width: number,
  travel: number,
  windowWidth: number,
  arrowWidth: number,
): number {
  'worklet';
  const next = width - (10 * travel) / windowWidth;
  return Math.min(Math.max(next, arrowWidth), 100);
}
