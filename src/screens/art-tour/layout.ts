import type { DisplayGuidelines, Artwork } from '@/models/artwork';
import { hs, vs } from '@/theme/metrics';
import { isAwRotated } from '@/view-models/artwork-rotation';

/** White on a white work would be lost. */
export const SHADOW = { textShadowColor: 'rgba(0, 0, 0, 0.75)', textShadowRadius: 8 };

export const HEADER_HEIGHT = vs(80);
export const SIDE = hs(20);
export const BUTTON_SIZE = vs(40);
export const TAG_HEIGHT = vs(28);
export const NOTICE_HEIGHT = vs(32);
export const NOTICE_GAP = vs(6);
/** What others leave free for the notice. */
export const NOTICE_ROOM = NOTICE_HEIGHT + NOTICE_GAP;
/** With the button that sends the work to a screen; upright only. */
export const BOTTOM_BAR_HEIGHT = vs(78);

/** Films have whole, mostly even sides, so their ratio is a little off; else a dark line shows at an edge. */
const ROUNDING = 1.01;

/** How much a work that is fitted into the place must grow to cover it. */
export function coveringScale(
  {
    file_metadata,
    display_guidelines,
  }: Pick<Artwork, 'file_metadata'> & { display_guidelines?: DisplayGuidelines },
  place: { width: number; height: number },
): number {
  const ratio = Number(file_metadata?.width) / Number(file_metadata?.height);
  if (!(ratio > 0) || !(place.width > 0) || !(place.height > 0)) return 1;
  const placeRatio = isAwRotated(display_guidelines)
    ? place.height / place.width
    : place.width / place.height;
  const scale = Math.max(placeRatio / ratio, ratio / placeRatio);
  return scale > 1 ? scale * ROUNDING : 1;
}
