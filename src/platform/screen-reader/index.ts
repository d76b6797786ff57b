/** Tells people who use a screen reader what happened. */

let region: HTMLElement | undefined;

function createRegion() {
  const created = document.createElement('div');
  created.setAttribute('role', 'status');
  // Left out of the picture, not of what is read.
  created.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  return document.body.appendChild(created);
}

/** Something that nothing on the screen says. */
export function announce(text: string) {
  region ??= createRegion();
  region.textContent = text;
}

/** A text that appears, in an element with the role "alert" or "status": browsers read that by themselves. */
export const announceShown = (_text: string) => undefined;

const UNKNOWN = { current: false };

/** Whether one runs. Browsers don't tell. */
export const useScreenReader = () => UNKNOWN;
