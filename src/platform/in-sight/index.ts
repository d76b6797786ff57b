/** Whether the app is visible. */
export const isInSight = () => document.visibilityState === 'visible';
