/** Width of a row above the tabs, in per cent. The caller sets the width of the arrow. */
const WIDTHS = { full: 100, half: 50 } as const;

export type RowForm = keyof typeof WIDTHS | 'arrow';

/** In points per second. */
const FLING = 100;

export const widthOf = (form: RowForm, arrowWidth: number): number =>
  form === 'arrow' ? arrowWidth : WIDTHS[form];

export const isFling = (speed: number) => Math.abs(speed) > FLING;

/** The form after a sideways drag: a fling follows its direction, a slow drag snaps to the nearest form. */
export function formAfterDrag(width: number, travel: number, speed: number): RowForm {
  if (isFling(speed)) return travel > 0 ? 'arrow' : 'full';
  if (width >= 75) return 'full';
  return width >= 35 ? 'half' : 'arrow';
}

/** Each drag event changes the width in proportion to the distance from where the drag started. */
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
