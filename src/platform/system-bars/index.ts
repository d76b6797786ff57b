/** Hides the system bars for full-screen content. Browsers have none that a page can hide. */
export const turnOnFullLayout = () => undefined;
export const turnOffFullLayout = () => undefined;
