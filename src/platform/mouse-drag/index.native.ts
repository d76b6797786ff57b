/** Phones and tablets scroll by themselves, also with a mouse. */
export const followMouseDrags = () => () => undefined;
