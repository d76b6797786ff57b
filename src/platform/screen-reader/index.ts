/** Announcements for screen readers. */

let region: HTMLElement | undefined;

function createRegion() {
  const created = document.createElement('div');
  created.setAttribute('role', 'status');
  // Invisible, but still read.
  created.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  return document.body.appendChild(created);
}

/** In milliseconds. Screen readers read only changes of a region that they already know, not its first content. */
const DELAY = 100;
let pending: ReturnType<typeof setTimeout> | undefined;

/** Announces a text that isn't on the screen; of several in quick succession, the last. */
export function announce(text: string) {
  const known = (region ??= createRegion());
  clearTimeout(pending);
  pending = setTimeout(() => {
    known.textContent = text;
  }, DELAY);
}

/** Announces a text that appears in an element with the role "alert" or "status". Browsers read those themselves. */
export const announceShown = (_text: string) => undefined;

const UNKNOWN = { current: false };

/** Whether a screen reader is on. Browsers don't report it. */
export const useScreenReader = () => UNKNOWN;
