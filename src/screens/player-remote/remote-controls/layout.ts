/** The row of small buttons, or what replaces it. */
export const BOTTOM_CONTROLS_HEIGHT = 58;
/** Both rows of buttons. */
export const CONTROLS_HEIGHT = 100 + BOTTOM_CONTROLS_HEIGHT;
