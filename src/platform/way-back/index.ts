import { addLayer, closeFrontLayer } from './layers';

/** The state of the latest entry, which no earlier one has, not even one from before a reload. */
let entry = Date.now();

const hasEntry = () => (history.state as unknown) === entry;

/**
 * Call this when an iframe closes in which people have gone on: its entries stay in the history, and the back button
 * would do nothing there. From a new entry, it reaches one with an older state, and closes what lies in front.
 */
export function leaveFrameEntries() {
  entry += 1;
  history.pushState(entry, '');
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
 * Makes the browser's back button close the foremost layer or page; it leaves the app only if there is none. A single
 * history entry stands for everything that can be closed. It is added on clicks, because browsers skip entries that
 * were added without a user action.
 */
export function followWayBack(goBack: () => boolean) {
  const renew = () => {
    if (!hasEntry()) history.pushState(entry, '');
  };
  document.addEventListener('click', renew, true);
  window.addEventListener('popstate', () => {
    if (hasEntry()) return;
    if (closeWhatLiesInFront() || goBack()) renew();
    else history.back();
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
