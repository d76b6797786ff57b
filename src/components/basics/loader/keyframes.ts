/** A picture frame that turns into a circle and back, and the dot in it that breathes. */
export const DURATION = '1900ms';

export const FRAME = {
  '0%': { borderRadius: '12%', transform: 'rotate(0deg)' },
  '50%': { borderRadius: '50%', transform: 'rotate(180deg)' },
  '100%': { borderRadius: '12%', transform: 'rotate(360deg)' },
} as const;

export const DOT = {
  '0%': { transform: 'scale(0.6)' },
  '50%': { transform: 'scale(1)' },
  '100%': { transform: 'scale(0.6)' },
} as const;
