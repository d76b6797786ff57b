/** The picture that a phone shows while the app starts. A browser shows none. */
export function keepSplash() {}

/** May be called again when it is gone already. */
export function hideSplash() {}
