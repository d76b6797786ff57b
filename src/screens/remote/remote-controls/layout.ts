/** The small buttons, and what shows in their place. */
export const BOTTOM_CONTROLS_HEIGHT = 58;
/** Both rows of buttons. */
export const CONTROLS_HEIGHT = 100 + BOTTOM_CONTROLS_HEIGHT;
