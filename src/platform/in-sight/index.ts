/** Whether somebody can see the app now. */
export const isInSight = () => document.visibilityState === 'visible';
