let appOrigin: string | null = null;

/** Sets the origin of the next "Open App". */
export function setAppOrigin(origin: string | null): void {
  appOrigin = origin;
}

/** Returns and clears the origin: it applies to one opening only. */
export function takeAppOrigin(): string | null {
  const origin = appOrigin;
  appOrigin = null;
  return origin;
}
