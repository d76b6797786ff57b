let appOrigin: string | null = null;

/** What brings the app to the front now, for the next "Open App". */
export function setAppOrigin(origin: string | null): void {
  appOrigin = origin;
}

/** Counts for one opening only. */
export function takeAppOrigin(): string | null {
  const origin = appOrigin;
  appOrigin = null;
  return origin;
}
