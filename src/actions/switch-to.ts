interface Switch {
  /** How things stand; nothing without an answer. */
  read: () => Promise<boolean | undefined>;
  /** Turns them round, and tells how they stand then; nothing when that was refused or lost. */
  toggle: () => Promise<boolean | undefined>;
}

/**
 * Does what a button says with a call that can only toggle: another device may have done it already, and the call would
 * undo it. Tells whether things stand as wanted.
 */
export async function switchTo(isWanted: boolean, { read, toggle }: Switch): Promise<boolean> {
  const isNow = await read();
  if (isNow === undefined || isNow === isWanted) return isNow === isWanted;
  const isThen = await toggle();
  // The other device was quicker, or a browser has sent the call twice.
  return (isThen === isNow ? await toggle() : isThen) === isWanted;
}
