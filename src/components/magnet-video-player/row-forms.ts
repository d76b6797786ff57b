/** How much of the width the collapsed player takes, in per cent. */
export const ROW_WIDTHS = { full: 100, half: 50, arrow: 20 } as const;

export type RowForm = keyof typeof ROW_WIDTHS;

/** Points a second. */
const FLING = 100;

/** What a sideways drag leaves behind: a quick one goes where the finger went, a slow one to the nearest form. */
export function formAfterDrag(width: number, travel: number, speed: number): RowForm {
  if (Math.abs(speed) > FLING) return travel > 0 ? 'arrow' : 'full';
  if (width >= 75) return 'full';
  return width >= 35 ? 'half' : 'arrow';
}

/** The width follows the finger, and goes on while it is held away from where it started. */
export function widthWhileDragged(width: number, travel: number, windowWidth: number): number {
  'worklet';
  const next = width - (10 * travel) / windowWidth;
  return Math.min(Math.max(next, ROW_WIDTHS.arrow), ROW_WIDTHS.full);
}
