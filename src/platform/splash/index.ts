/** The splash screen. Phones only. */
export function keepSplash() {}

/** Can be called repeatedly. */
export function hideSplash() {}
