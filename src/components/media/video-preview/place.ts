import type { Size } from '../rotatable-image/fit-quarter-turned';

/** The side of a work, in points, at which its marks have their normal size. */
const PHONE_SIDE = 430;

/** The position of a work that is shown whole in the middle of the screen. */
export function placeWhole(screen: Size, aspectRatio: number) {
  const width = Math.min(screen.width, screen.height * aspectRatio);
  const height = width / aspectRatio;
  return { width, height, left: (screen.width - width) / 2, top: (screen.height - height) / 2 };
}

/** On computers the marks grow with the work. */
export function scaleOnDesktop(screen: Size, aspectRatio: number): number {
  const shortSide = aspectRatio < 1 ? screen.height * aspectRatio : screen.width / aspectRatio;
  return Math.max(1, shortSide / PHONE_SIDE);
}
