import { addLayer, closeFrontLayer } from './layers';

const ENTRY = 'wayBack';

const hasEntry = () => (history.state as unknown) === ENTRY;

/** Windows stand beside the app, at the end of the page, and close themselves with Escape. */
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
 * Lets the browser's way back close what lies in front, as a phone's does; it leaves the app only where nothing
 * does. One entry of the history stands for all that can be closed. Browsers heed only one that follows a press.
 */
export function followWayBack(goBack: () => boolean) {
  const renew = () => {
    if (!hasEntry()) history.pushState(ENTRY, '');
  };
  document.addEventListener('click', renew, true);
  window.addEventListener('popstate', () => {
    if (hasEntry()) return;
    if (closeWhatLiesInFront() || goBack()) renew();
    else history.back();
  });
  // Alerts close as the key goes down, windows as it comes up: one press must not close both.
  let isDone = false;
  const beginPress = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.repeat || event.isComposing) return;
    isDone = true;
    if (document.querySelector('dialog[open]')) return;
    isDone = !getFrontWindow() && closeFrontLayer({ withPages: true });
    // A form asks before it closes: the same press must not answer as well.
    if (isDone) event.preventDefault();
  };
  // On its way down: text fields let no key pass any further.
  document.addEventListener('keydown', beginPress, true);
  const endPress = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && event.isTrusted && isDone) event.stopImmediatePropagation();
  };
  document.addEventListener('keyup', endPress, true);
}

/** Closes what lies over the screen with Android's back key, the Escape key and the browser's way back. */
export const closeOnWayBack = (close: () => void) => addLayer(close);

/** For the cross of a page. */
export const closeOnEscape = (close: () => void) => addLayer(close, true);

/** A browser's way back is the person's own. */
export const blockWayBack = () => () => undefined;
