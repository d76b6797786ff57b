import { addLayer, closeFrontLayer } from './layers';

/** How often people can go back until they click again. */
const RESERVE = 10;

/** Our entries are numbered by their states, across reloads, too. */
const readEntry = () => Number(history.state) || 0;

let current = readEntry();
/** The reserve lies above this entry. After a reload it gets a new one, as an iframe may have left some below. */
let bottom = Math.max(0, current - RESERVE + 1);

function fillReserve() {
  current = Math.max(readEntry(), bottom);
  while (current < bottom + RESERVE) history.pushState((current += 1), '');
}

/**
 * Call this when an iframe closes in which people have gone on: its entries stay in the history, and the back button
 * would do nothing there. A new reserve above them closes what lies in front.
 */
export function leaveFrameEntries() {
  bottom += RESERVE;
  fillReserve();
}

/** Modals are rendered outside the root element, and close themselves on Escape. */
const getFrontWindow = () =>
  Array.from(document.querySelectorAll('body > :not(#root) [aria-modal="true"]')).at(-1);

function closeWhatLiesInFront(): boolean {
  const alert = document.querySelector('dialog[open]');
  const layer = alert ?? getFrontWindow();
  if (!layer) return closeFrontLayer();
  layer.dispatchEvent(
    alert ? new Event('cancel') : new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }),
  );
  return true;
}

/**
 * Makes the browser's back button close the foremost layer or page; it leaves the app only if there is none. Each press
 * uses up an entry of a reserve. Clicks fill it, because browsers skip entries that were added without a user action
 * since the last press: a second press in a row would leave the app.
 */
export function followWayBack(goBack: () => boolean) {
  document.addEventListener('click', fillReserve, true);
  window.addEventListener('popstate', () => {
    const last = current;
    current = readEntry();
    if (current >= last) return;
    if (!closeWhatLiesInFront() && !goBack()) history.back();
    else if (current <= bottom) fillReserve();
  });
  // Alerts close on keydown, modals on keyup: one press must not close both.
  let isDone = false;
  const beginPress = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.repeat || event.isComposing) return;
    isDone = true;
    if (document.querySelector('dialog[open]')) return;
    isDone = !getFrontWindow() && closeFrontLayer({ withPages: true });
    // Closing a form can open a confirmation, which the same press must not answer.
    if (isDone) event.preventDefault();
  };
  // In the capture phase, because text fields stop key events.
  document.addEventListener('keydown', beginPress, true);
  const endPress = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && event.isTrusted && isDone) event.stopImmediatePropagation();
  };
  document.addEventListener('keyup', endPress, true);
}

/** Calls `close` for Android's back key, the Escape key and the browser's back button. */
export const closeOnWayBack = (close: () => void) => addLayer(close);

/** For pages with a close button: Escape closes them, too. */
export const closeOnEscape = (close: () => void) => addLayer(close, true);

/** The browser's back button is never blocked. */
export const blockWayBack = () => () => undefined;
