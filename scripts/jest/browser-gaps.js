// Browser APIs that jsdom lacks.
const { TextEncoder, TextDecoder } = require('node:util');

globalThis.TextEncoder ??= TextEncoder;
globalThis.TextDecoder ??= TextDecoder;
// Tests have no network.
globalThis.fetch ??= () => Promise.reject(new TypeError('Failed to fetch'));

// Tests that run in Node have no window, and these assignments would throw there.
if (typeof window !== 'undefined') {
  window.matchMedia ??= (query) => ({
    matches: false,
    media: query,
    addListener() {},
    removeListener() {},
    addEventListener() {},
    removeEventListener() {},
  });
  // The callback given to it is never called, so code waiting for a size gets none.
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
}
