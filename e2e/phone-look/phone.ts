/** The phones and tablets whose screens can be looked at. */
export interface Phone {
  os: 'ios' | 'android';
  width: number;
  height: number;
  theme: 'dark' | 'light';
  isTablet: boolean;
  insets: { top: number; right: number; bottom: number; left: number };
  /** What the open keyboard covers, without the lower inset. */
  keyboard: number;
}

/** Of iPhones, by the height of their screen. */
const INSETS: Record<number, [top: number, bottom: number]> = {
  667: [20, 0],
  736: [20, 0],
  812: [50, 34],
  852: [59, 34],
  874: [62, 34],
  932: [59, 34],
  956: [62, 34],
};
const USUAL_INSETS = { iPhone: [47, 34], iPad: [24, 20], android: [24, 48] } as const;

function insetsOf(os: Phone['os'], height: number, isTablet: boolean) {
  if (os === 'android') return USUAL_INSETS.android;
  return isTablet ? USUAL_INSETS.iPad : (INSETS[height] ?? USUAL_INSETS.iPhone);
}

const TABLET_WIDTH = 600;
/** The usual height of the keyboard above the lower inset. */
const KEYBOARDS = { ios: 302, android: 270 };
const USUAL_SIZES = { ios: '390x844', android: '360x640' };

/** `size` is in points, such as "390x844". Android phones have three buttons below the screen. */
export function createPhone({
  os,
  size = USUAL_SIZES[os],
  theme = 'dark',
}: Pick<Phone, 'os'> & { size?: string; theme?: Phone['theme'] }): Phone {
  const [width, height] = size.split('x').map(Number);
  const isTablet = Math.min(width, height) >= TABLET_WIDTH;
  const [top, bottom] = insetsOf(os, height, isTablet);
  return {
    ...{ os, theme, width, height, isTablet },
    insets: { top, right: 0, bottom, left: 0 },
    keyboard: KEYBOARDS[os],
  };
}

export const PIXELS_PER_POINT = 3;
