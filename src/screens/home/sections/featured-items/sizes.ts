import { vs } from '@/theme/metrics';

/** The side of a story tile. */
export const STORY_SIZE = vs(64);
/** Between two tiles and between two cards. */
export const SEPARATOR_WIDTH = 14;
/** The shape of the big cards, width to height. */
export const CARD_ASPECT_RATIO = 0.65;
