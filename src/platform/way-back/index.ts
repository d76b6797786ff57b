import { fillEmptyReserve, fillReserve, hasGoneBack } from './history-reserve';
import { addLayer, closeFrontLayer } from './layers';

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
 * Makes the browser's back button close the foremost layer or page; it leaves the app only if there is none.
 * Clicks fill the reserve of history entries, because browsers skip those that were added without a user action since
 * the last press: a second press in a row would leave the app.
 */
export function followWayBack(goBack: () => boolean) {
  document.addEventListener('click', fillReserve, true);
  window.addEventListener('popstate', () => {
    if (!hasGoneBack()) return;
    if (closeWhatLiesInFront() || goBack()) fillEmptyReserve();
    else history.back();
  });
  // Alerts close on keydown, modals on keyup: one press must not close both. A press that takes back what an input method
  // has suggested closes nothing; browsers tell of that on keydown only.
  let isDone = true;
  const beginPress = (event: KeyboardEvent) => {
    // Safari tells it only by the key's code.
    if (event.key !== 'Escape' || event.repeat || event.isComposing || event.keyCode === 229) return;
    isDone = true;
    if (document.querySelector('dialog[open]')) return;
    isDone = !getFrontWindow() && closeFrontLayer({ withPages: true });
    // Closing a form can open a confirmation, which the same press must not answer.
    if (isDone) event.preventDefault();
  };
  // In the capture phase, because text fields stop key events.
  document.addEventListener('keydown', beginPress, true);
  const endPress = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !event.isTrusted) return;
    if (isDone) event.stopImmediatePropagation();
    isDone = true;
  };
  document.addEventListener('keyup', endPress, true);
}

/** Calls `close` for Android's back key, the Escape key and the browser's back button. */
export const closeOnWayBack = (close: () => void) => addLayer(close);

/** For pages with a close button: Escape closes them, too. */
export const closeOnEscape = (close: () => void) => addLayer(close, true);

/** The browser's back button is never blocked. */
export const blockWayBack = () => () => undefined;
