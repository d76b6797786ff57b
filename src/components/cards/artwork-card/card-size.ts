/** The picture's area; the text lies below it. */
export const ARTWORK_CARD = { width: 200, height: 120, borderRadius: 10 };
