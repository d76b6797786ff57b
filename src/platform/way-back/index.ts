const ENTRY = 'wayBack';

const hasEntry = () => (history.state as unknown) === ENTRY;

/** What lies over the page takes the way back for its Escape. */
function closeTopLayer(): boolean {
  const alert = document.querySelector('dialog[open]');
  const layer = Array.from(document.querySelectorAll('[aria-modal="true"]')).at(-1);
  if (alert) alert.dispatchEvent(new Event('cancel'));
  else layer?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  return Boolean(alert ?? layer);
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
    if (closeTopLayer() || goBack()) renew();
    else history.back();
  });
}
