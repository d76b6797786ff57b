import type { DisplayGuidelines } from '@/models/artwork';

/** How far a portrait work's file is turned, in degrees. */
const ANGLES = { DEFAULT: 0, LEFT_AS_TOP: 90, BOTTOM_AS_TOP: 180, RIGHT_AS_TOP: 270 } as const;

const ANGLE_OF_SUBMODE: Partial<Record<number, number>> = {
  2: ANGLES.RIGHT_AS_TOP,
  3: ANGLES.LEFT_AS_TOP,
  4: ANGLES.BOTTOM_AS_TOP,
};

export function getAngle(guidelines?: DisplayGuidelines): number {
  if (!guidelines?.portrait_mode) return ANGLES.DEFAULT;
  return ANGLE_OF_SUBMODE[guidelines.portrait_submode ?? 1] ?? ANGLES.DEFAULT;
}

/** Whether the file is turned by 90 degrees, which swaps width and height. */
export function isAwRotated(guidelines?: DisplayGuidelines): boolean {
  const angle = getAngle(guidelines);
  return angle === ANGLES.LEFT_AS_TOP || angle === ANGLES.RIGHT_AS_TOP;
}

export const isPortrait = (guidelines?: DisplayGuidelines) => Boolean(guidelines?.portrait_mode);
