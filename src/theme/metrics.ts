import { Dimensions, Platform } from 'react-native';

export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';

/** The sizes at the start of the app. Use `useDebouncedWindowDimensions` for what must follow the window. */
export const { width, height } = Dimensions.get('window');
export const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');

/** Maximum width of screens, forms, sheets and alerts. Most layouts treat a wider window as wide. */
export const MAX_SCREEN_WIDTH = 500;
/** Maximum width of cards, toasts and banners. Grids treat a wider window as wide. */
export const MAX_CARD_WIDTH = 440;

/** The screen size of the designs. */
const DESIGN_WIDTH = 414;
const DESIGN_HEIGHT = 896;

const [shortSide, longSide] = [screenWidth, screenHeight].sort((a, b) => a - b);
/** Phones are measured upright: in a browser the app can start on one that is held sideways, and be turned later. */
const [measuredWidth, measuredHeight] =
  shortSide <= MAX_CARD_WIDTH ? [shortSide, longSide] : [screenWidth, screenHeight];

/** Scales a vertical size or a font size down on smaller screens; never up. */
export function vs(size: number): number {
  return size * Math.min(1, measuredHeight / DESIGN_HEIGHT);
}

/** Scales a horizontal size down on smaller screens; never up. */
export function hs(size: number): number {
  return size * Math.min(1, measuredWidth / DESIGN_WIDTH);
}

/**
 * For texts in tight lines, whose box cuts off the lower ends of letters such as g. Moves nothing. Android draws into a
 * text's padding only if that is a whole number of pixels, as 8 points are on nearly all screens.
 */
export const ROOM_FOR_TAILS = isAndroid
  ? { paddingBottom: 8, marginBottom: -8 }
  : { paddingBottom: 3, marginBottom: -3 };

/** Maximum width of the whole layout on computers. */
export const MAX_IPAD_WIDTH = 1366;

/** Side padding of forms. */
export const FORM_PADDING = 28;
/** Side padding of the carousels at Home. */
export const FOR_YOU_PADDING_WIDTH = 20;
/** Top row of the main headers. */
export const MAIN_HEADER_HEIGHT = 40;
/** Room at the end of the person's own lists while the e-mail verification message shows. */
export const MY_AREA_VERIFY_MESSAGE_HEIGHT = 150;
/** Base of the vertical margins around the action buttons of detail pages. */
export const MARGIN_VARTICAL = 50;

// Maximum widths of carousel cards in wide windows.
export const MAX_EDITORIAL_CARD_WIDTH = 500;
export const MAX_GET_STARTED_ITEM_WIDTH = 500;
export const MAX_MOODS_MOMENT_CARD_WIDTH = 200;
export const MAX_MEDIA_TYPE_CARD_WIDTH = 200;
export const MAX_THEME_CARD_WIDTH = 200;
export const MAX_BANNER_WIDTH = 400;
export const MAX_ARTCAST_INFO_CARD_WIDTH = 450;
export const MAX_CHIEF_ARTWORK_CARD_WIDTH = 200;

// Target column widths of the grids.
export const MAX_ARTWORK_CARD_WIDTH = 300;
export const MAX_SEARCH_ARTWORK_CARD_WIDTH = 400;
export const MAX_MASONRY_ARTWORK_CARD_WIDTH = 400;
export const MAX_CHANNEL_CARD_WIDTH = 500;
export const MAX_MEMBER_CARD_WIDTH = 250;
export const MAX_REMOTE_CARD_WIDTH = 400;

// Channel cards in their three sizes.
export const SMALL_ARTCAST_CARD_WIDTH = 68;
export const MEDIUM_ARTCAST_CARD_WIDTH = 250;
export const MAX_ARTCAST_CARD_WIDTH = 500;
export const SMALL_CATALOG_CARD_WIDTH = 68;
export const MEDIUM_CATALOG_CARD_WIDTH = 250;
export const MAX_CATALOG_CARD_WIDTH = 500;

// The strip of display tabs above the remote controls.
export const PLAYER_WITH_DEVICES_TAB_HEIGHT = 30;
export const PLAYER_WITH_DEVICES_TABS_MARGIN_SIZE = 15;
export const PLAYER_WITH_DEVICES_TABS_HEIGHT =
  PLAYER_WITH_DEVICES_TAB_HEIGHT + 2 * PLAYER_WITH_DEVICES_TABS_MARGIN_SIZE;

/** The tab bar without the safe area below it. */
export const TAB_BAR_HEIGHT = 54;

/** The bar that saves the settings of a display, without the safe area below it. */
export const SAVE_BUTTON_HEIGHT = 56;

// The in-app player as a bar above the tab bar.
export const COLLAPSED_PLAYER_HEIGHT = 58;
export const COLLAPSED_PLAYER_MARGIN_HORIZONTAL = 10;
export const COLLAPSED_PLAYER_MARGIN_FROM_TAB_BAR = 10;
export const COLLAPSED_VIDEO_PLAYER_MARGIN = 4;
export const COLLAPSED_VIDEO_PLAYER_HEIGHT = 50;
export const COLLAPSED_VIDEO_PLAYER_WIDTH = 72;
/** The space that lists and floating buttons keep free for the bar. */
export const COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT =
  COLLAPSED_PLAYER_HEIGHT + COLLAPSED_PLAYER_MARGIN_FROM_TAB_BAR;
/** Bottom padding of scrolling screens, so that their last items clear the bar. */
export const SCREEN_PADDING_BOTTOM_WITH_PLAYER = COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT + 20;
/** Additional space in lists where a round button floats above the bar. */
export const FLOATING_BUTTON_ROOM = 80;
/** Below the works of an upright art tour: the button that sends one to a screen, and the bar beside it. */
export const ART_TOUR_BAR_HEIGHT = Math.max(vs(78), COLLAPSED_PLAYER_HEIGHT);

// The in-app player, expanded.
export const PLAYER_WIDTH_TO_HEIGHT_RATIO = 16 / 9;
export const EXPANDED_PLAYER_HEADER_INFO_HEIGHT = 58;
export const EXPANDED_PLAYER_HEADER_HEIGHT = 118;
export const EXPANDED_PLAYER_HEADER_RADIUS = 15;
/** Maximum width of its queue and description. */
export const MAX_VIDEO_PLAYLIST_WIDTH = 700;
export const PLAYER_MARGIN_HEIGHT = 22;

/** Default total side padding of a grid. */
export const DEFAULT_PADDINGS_WIDTH = 40;
/** Gap between two columns. */
const DEFAULT_SEPARATOR_WIDTH = 20;

export interface ColumnParams {
  isWideScreen: boolean;
  numberOfColumns: number;
  columnWidth: number;
}

/**
 * Rounds down only below .3: columns may get a little wider than planned, rather than much narrower. At least one.
 */
export function roundColumns(ratio: number): number {
  if (!Number.isFinite(ratio)) return 1;
  return Math.max(1, ratio % 1 >= 0.3 ? Math.ceil(ratio) : Math.floor(ratio));
}

/** How a grid divides its width. `fixedColumns` applies in narrow windows only. */
export function getParamsForColumns(
  availableWidth: number,
  targetColumnWidth: number,
  paddingsWidth = DEFAULT_PADDINGS_WIDTH,
  separatorWidth = DEFAULT_SEPARATOR_WIDTH,
  fixedColumns = 0,
): ColumnParams {
  const isWideScreen = availableWidth > MAX_CARD_WIDTH;
  const numberOfColumns =
    fixedColumns && !isWideScreen ? fixedColumns : roundColumns(availableWidth / targetColumnWidth);
  const columnWidth =
    (availableWidth - paddingsWidth - separatorWidth * (numberOfColumns - 1)) / numberOfColumns;
  return { isWideScreen, numberOfColumns, columnWidth };
}
