/** A rotating picture frame with a pulsing dot. Many run at once: animate only what needs no new layout or paint. */
export const DURATION = '1900ms';

export const FRAME = {
  '0%': { transform: 'rotate(0deg)' },
  '50%': { transform: 'rotate(180deg)' },
  '100%': { transform: 'rotate(360deg)' },
} as const;

export const DOT = {
  '0%': { transform: 'scale(0.6)' },
  '50%': { transform: 'scale(1)' },
  '100%': { transform: 'scale(0.6)' },
} as const;
