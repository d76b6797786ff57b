import { hs, vs } from '@/theme/metrics';

/** Width to height. */
export const CARD_ASPECT_RATIO = 0.71;
export const CARD_RADIUS = 20;
/** Between two cards of a carousel. */
export const SEPARATOR_WIDTH = 20;

/** Side margin of all text and controls on the card. */
export const CONTENT_MARGIN = hs(20);
export const POPUP_BUTTON_SIZE = vs(30);
/** Between the progress segments and the menu button. */
export const BAR_MARGIN_WIDTH = hs(15);
export const BAR_SEPARATOR_WIDTH = hs(4);
export const PLAY_BUTTON_HEIGHT = vs(52);

/** Keeps text and icons readable on any picture. */
export const WORDS_SHADOW = {
  textShadowColor: 'rgba(0, 0, 0, 0.5)',
  textShadowRadius: 8,
  textShadowOffset: { width: 0, height: 0 },
};
