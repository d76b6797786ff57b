/** Named after the side of the item that they lead to, not after the finger's direction. */
export const SWIPES = {
  LEFT_SWIPE: 'LEFT_SWIPE',
  RIGHT_SWIPE: 'RIGHT_SWIPE',
  BOTTOM_SWIPE: 'BOTTOM_SWIPE',
} as const;

export type Swipe = keyof typeof SWIPES;

export interface SwipeRoads {
  toPrevious: boolean;
  toNext: boolean;
  sideways: boolean;
  down: boolean;
}

interface Travel {
  x: number;
  y: number;
}

/** How far a finger must move for a swipe. */
export const thresholdsIn = (window: { width: number; height: number }) => ({
  x: window.width / 20,
  y: window.height / 20,
});

/** The swipe that a gesture stands for so far; sideways and downward swipes never turn into each other. */
export function recognise(
  known: Swipe | undefined,
  travel: Travel,
  threshold: Travel,
  roads: SwipeRoads,
): Swipe | undefined {
  const isSideways = known === 'LEFT_SWIPE' || known === 'RIGHT_SWIPE';
  if (known === 'BOTTOM_SWIPE') return known;
  if (roads.down && !isSideways && travel.y > threshold.y) return 'BOTTOM_SWIPE';
  if (!roads.sideways) return known;
  if (roads.toPrevious && travel.x > threshold.x) return 'LEFT_SWIPE';
  if (roads.toNext && -travel.x > threshold.x) return 'RIGHT_SWIPE';
  return known;
}
