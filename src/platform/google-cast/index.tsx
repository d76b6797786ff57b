/** Playing on TVs and speakers over Google Cast. */

/** Must be mounted on the screen that calls `openCastDialog`; browsers need nothing. */
export const CastAnchor = () => null;

/** Opens the list of receivers; false if there is none. Browsers open a page that stands in for a TV. */
export const openCastDialog = async (): Promise<boolean> =>
  window.open('/cast', 'orvo-cast', 'popup,width=640,height=640') !== null;
