const ENTRY = 'wayBack';

const hasEntry = () => (history.state as unknown) === ENTRY;

/** What lies over the page takes the way back for its Escape. */
function closeTopLayer(): boolean {
  const alert = document.querySelector('dialog[open]');
  const isCovered = alert !== null || document.querySelector('[aria-modal="true"]') !== null;
  if (alert) alert.dispatchEvent(new Event('cancel'));
  else if (isCovered) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isCovered;
}

/**
 * Lets the browser's way back close what lies in front, as a phone's does; it leaves the app only where nothing
 * does. One entry of the history stands for all that can be closed: the function returned renews it.
 */
export function followWayBack(canGoBack: () => boolean, goBack: () => void): () => void {
  const renew = () => {
    if (canGoBack() && !hasEntry()) history.pushState(ENTRY, '');
  };
  window.addEventListener('popstate', () => {
    if (hasEntry()) return;
    if (!canGoBack()) return history.back();
    if (!closeTopLayer()) goBack();
    renew();
  });
  return renew;
}
