/**
 * A browser doesn't draw the screens below the shown one, and tells all that is in them that it has shrunk to
 * nothing: tabs would drop their neighbours, and lists lay themselves out anew. They keep their sizes, as on phones.
 */
export function keepSizesOfHiddenScreens() {
  window.ResizeObserver = class extends window.ResizeObserver {
    constructor(callback: ResizeObserverCallback) {
      super((entries, observer) => {
        const drawn = entries.filter(({ target }) => target.getClientRects().length > 0);
        if (drawn.length) callback(drawn, observer);
      });
    }
  };
}
