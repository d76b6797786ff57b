/** The phones read codes themselves. */
export const prepareDetector = () => undefined;
