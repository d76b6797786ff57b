/**
 * The browser's history entries that stand for what can be closed in the app. Each press of the back button uses one up.
 */

/** How often people can go back until they click again. */
const RESERVE = 10;

/** Our entries are numbered by their states, across reloads, too. */
const readEntry = () => Number(history.state) || 0;

let current = readEntry();
/** The reserve lies above this entry. After a reload it gets a new one, as an iframe may have left some below. */
let bottom = Math.max(0, current - RESERVE + 1);

export function fillReserve() {
  current = Math.max(readEntry(), bottom);
  while (current < bottom + RESERVE) history.pushState((current += 1), '');
}

export function fillEmptyReserve() {
  if (current <= bottom) fillReserve();
}

/** For a "popstate" event: whether people have gone back, not forward. */
export function hasGoneBack(): boolean {
  const last = current;
  current = readEntry();
  return current < last;
}

/**
 * Call this when an iframe closes in which people have gone on: its entries stay in the history, and the back button
 * would do nothing there. A new reserve above them closes what lies in front.
 */
export function leaveFrameEntries() {
  bottom += RESERVE;
  fillReserve();
}
