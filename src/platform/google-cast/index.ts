/** Playing on TVs and speakers over Google Cast. */

/** What must be on the screen that opens the list of TVs; a browser needs nothing. */
export const CastAnchor = () => null;

/** Opens the list of TVs; false where there is none. In a browser the page that stands for a TV comes at once. */
export const openCastDialog = async (): Promise<boolean> =>
  window.open('/cast', 'orvo-cast', 'popup,width=640,height=640') !== null;
