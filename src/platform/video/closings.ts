/** Called when a phone closes a film. */
export const closings = new Set<() => void>();
