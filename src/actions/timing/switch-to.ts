interface Switch {
  /** The current state; undefined if the request fails. */
  read: () => Promise<boolean | undefined>;
  /** Toggles the state and returns the new one; undefined if the request fails. */
  toggle: () => Promise<boolean | undefined>;
}

/**
 * Sets a state through a request that can only toggle. Reads the state first, because another device may have changed
 * it already and toggling would undo that. Returns whether the state is as wanted.
 */
export async function switchTo(isWanted: boolean, { read, toggle }: Switch): Promise<boolean> {
  const isNow = await read();
  if (isNow === undefined || isNow === isWanted) return isNow === isWanted;
  const isThen = await toggle();
  // The toggle had the opposite effect: another device was faster, or the browser sent the request twice.
  return (isThen === isNow ? await toggle() : isThen) === isWanted;
}
