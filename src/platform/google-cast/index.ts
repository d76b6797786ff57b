/** Playing on TVs and speakers over Google Cast. */

/** What must be on the screen for the list of TVs to open; a browser needs nothing. */
export const CastAnchor = () => null;
