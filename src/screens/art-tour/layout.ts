import type { DisplayGuidelines, Artwork } from '@/models/artwork';
import { deviceType } from '@/platform/device';
import { hs, vs } from '@/theme/metrics';
import { isAwRotated } from '@/view-models/artwork-rotation';

/** Keeps white text readable on white works. */
export const SHADOW = {
  textShadowColor: 'rgba(0, 0, 0, 0.75)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 8,
};

export const HEADER_HEIGHT = vs(80);
export const SIDE = hs(20);
export const BUTTON_SIZE = vs(40);
export const TAG_HEIGHT = vs(28);
export const NOTICE_HEIGHT = vs(32);
export const NOTICE_GAP = vs(6);
/** The room that other elements leave for the notice. */
export const NOTICE_ROOM = NOTICE_HEIGHT + NOTICE_GAP;

/** Where a work's text is: hidden, below it at the page's width, beside it, or below it at the work's width. */
export type Arrangement = 'filled' | 'upright' | 'beside' | 'below';

export function arrange(isFill: boolean, isLandscape: boolean): Arrangement {
  if (isFill) return 'filled';
  if (!isLandscape) return 'upright';
  return deviceType === 'Handset' ? 'beside' : 'below';
}

type ShownSides = Pick<Artwork, 'file_metadata'> & { display_guidelines?: DisplayGuidelines };

/** Width to height, after rotation. */
export function ratioOf({ file_metadata, display_guidelines }: ShownSides): number {
  const ratio = Number(file_metadata?.width) / Number(file_metadata?.height);
  return isAwRotated(display_guidelines) ? 1 / ratio : ratio;
}

/**
 * Films have whole, mostly even dimensions, so their ratio is slightly off: without this, a dark line shows
 * at an edge.
 */
const ROUNDING = 1.01;

/** The scale at which a work that is fitted into the place covers it. */
export function coveringScale(work: ShownSides, place: { width: number; height: number }): number {
  const ratio = ratioOf(work);
  const placeRatio = place.width / place.height;
  const scale = Math.max(placeRatio / ratio, ratio / placeRatio);
  return scale > 1 && Number.isFinite(scale) ? scale * ROUNDING : 1;
}
