/** Playing on TVs and speakers over Google Cast. */
import type { ViewStyle } from 'react-native';

/** Must be mounted on the screen that calls `openCastDialog`; browsers need nothing. */
export const CastAnchor = () => null;

/** The client's own button, which opens the list of receivers by itself. Browsers have none. */
export const CastButton = (_props: { style?: ViewStyle }) => null;

/**
 * Opens the list of receivers; false if there is none. Browsers open a page that stands in for a TV. iPhones open it
 * only after `CastButton` has been pressed once.
 */
export const openCastDialog = async (): Promise<boolean> =>
  window.open('/cast', 'orvo-cast', 'popup,width=640,height=640') !== null;
