/** The open ring with its dot, in the centre of a 24 by 24 grid. */
export const LOGO = {
  ring: 'M14.6 4.4A8 8 0 1 0 19.6 9.4',
  ringWidth: 3.2,
  /** Including the ring's line width. */
  width: 19.2,
  dot: { x: 18.6, y: 5.4, radius: 1.9 },
};
