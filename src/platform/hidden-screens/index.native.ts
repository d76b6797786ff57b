/** Phones lay out hidden screens like any other. */
export function keepSizesOfHiddenScreens() {}
