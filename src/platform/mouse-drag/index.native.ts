/** Phones and tablets support dragging with a mouse themselves. */
export const followMouseDrags = () => () => undefined;
export const dropClick = () => undefined;
