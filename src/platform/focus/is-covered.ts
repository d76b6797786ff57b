/** Browsers only: whether another page, the open player, a window or an alert lies over a page. */
export const isCovered = (page: HTMLElement) =>
  Boolean(
    page.closest('[inert]') ?? document.querySelector('dialog[open], [aria-modal="true"]:not([inert] *)'),
  );
