/** Phones have a built-in QR reader. */
export const prepareDetector = () => undefined;
