/** Playing on TVs and speakers over Google Cast. */
import type { ViewStyle } from 'react-native';

/** What must be on the screen for the list of TVs to open; a browser needs nothing. */
export const CastAnchor = () => null;

/** The system's own button, which opens the list by itself. Browsers have none. */
export const CastButton = (_props: { style?: ViewStyle }) => null;

/** Opens the list of TVs; false where there is none. In a browser the page that stands for a TV comes at once. */
export const openCastDialog = async (): Promise<boolean> =>
  window.open('/cast', 'orvo-cast', 'popup,width=640,height=640') !== null;
