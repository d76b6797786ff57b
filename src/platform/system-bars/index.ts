/** Room for what fills the screen. A browser has no bars that a page may hide. */
export const turnOnFullLayout = () => undefined;
export const turnOffFullLayout = () => undefined;
