/** The open ring with its dot, in the middle of a ground of 24 by 24. */
export const LOGO = {
  ring: 'M14.6 4.4A8 8 0 1 0 19.6 9.4',
  ringWidth: 3.2,
  /** From edge to edge of the ring. */
  width: 19.2,
  dot: { x: 18.6, y: 5.4, radius: 1.9 },
};
