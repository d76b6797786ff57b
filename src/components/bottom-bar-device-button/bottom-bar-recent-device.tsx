/** The display that the person would control next, above the tab bar. Not built yet: nothing shows. */
export const BottomBarRecentDevice = () => null;
