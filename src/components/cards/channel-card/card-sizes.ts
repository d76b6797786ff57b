import { PixelRatio } from 'react-native';

import { MEDIUM_ARTCAST_CARD_WIDTH, SMALL_ARTCAST_CARD_WIDTH, vs } from '@/theme/metrics';

export const CARD_SIZES = { SMALL: 'small', MEDIUM: 'medium', LARGE: 'large' } as const;

export type CardSize = (typeof CARD_SIZES)[keyof typeof CARD_SIZES];

/** Width divided by height of the picture. */
export const CARD_ASPECT_RATIO = { SMALL: 1, MEDIUM: 1, LARGE: 1.5 } as const;
/** The same for large catalogues. */
export const CATALOG_ASPECT_RATIO = 1.44;

export const TEXT_MARGIN = vs(10);
export const TEXT_HEIGHT = PixelRatio.getFontScale() * 50;

/** Height of the texts below the picture. Grids compute their row height with it, so the card must keep to it. */
export const BOTTOM_CONTAINER_HEIGHT = TEXT_HEIGHT + TEXT_MARGIN;

const ASPECT_RATIOS: Record<CardSize, number> = {
  small: CARD_ASPECT_RATIO.SMALL,
  medium: CARD_ASPECT_RATIO.MEDIUM,
  large: CARD_ASPECT_RATIO.LARGE,
};

export const getAspectRatio = (size: CardSize) => ASPECT_RATIOS[size];

/** Large cards have no fixed width: they fill their column. */
export const FIXED_WIDTHS = { small: SMALL_ARTCAST_CARD_WIDTH, medium: MEDIUM_ARTCAST_CARD_WIDTH };
