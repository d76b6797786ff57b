import type { Size } from '../rotatable-image/fit-quarter-turned';

/** The side that a large window's marks are drawn for, in points. */
const PHONE_SIDE = 430;

/** Where a work lies that is shown whole in the middle of the screen. */
export function placeWhole(screen: Size, aspectRatio: number) {
  const width = Math.min(screen.width, screen.height * aspectRatio);
  const height = width / aspectRatio;
  return { width, height, left: (screen.width - width) / 2, top: (screen.height - height) / 2 };
}

/** On a computer the marks grow with the work. */
export function scaleOnDesktop(screen: Size, aspectRatio: number): number {
  const shortSide = aspectRatio < 1 ? screen.height * aspectRatio : screen.width / aspectRatio;
  return Math.max(1, shortSide / PHONE_SIDE);
}
