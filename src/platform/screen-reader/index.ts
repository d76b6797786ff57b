/** Announcements for screen readers. */

let region: HTMLElement | undefined;

function createRegion() {
  const created = document.createElement('div');
  created.setAttribute('role', 'status');
  // Invisible, but still read.
  created.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  return document.body.appendChild(created);
}

/** Announces a text that isn't on the screen. */
export function announce(text: string) {
  region ??= createRegion();
  region.textContent = text;
}

/** Announces a text that appears in an element with the role "alert" or "status". Browsers read those themselves. */
export const announceShown = (_text: string) => undefined;

const UNKNOWN = { current: false };

/** Whether a screen reader is on. Browsers don't report it. */
export const useScreenReader = () => UNKNOWN;
