/**
 * Browser tabs share the storage and so the session. A tab that still shows one user must not send requests for
 * another, who has signed in in a second tab.
 */

/** These keys identify the user and the service's environment. */
const SESSION_KEYS = ['token', 'API'];

/** Undefined in browsers that block the storage, so that a tab can't lose its session there. */
function readSession(): string | undefined {
  try {
    return SESSION_KEYS.map((key) => window.localStorage.getItem(key)).join('\n');
  } catch {
    return undefined;
  }
}

/** This tab's session; undefined until `watchSession` is called. */
let own: { session?: string; onLost: () => void } | undefined;
let isLost = false;

/** Whether another tab has replaced this tab's session. */
export function isSessionLost(): boolean {
  if (isLost || !own || readSession() === own.session) return isLost;
  isLost = true;
  own.onLost();
  return true;
}

/** To be called after each of this tab's own writes. */
export function keepSession() {
  if (own) own.session = readSession();
}

/**
 * Calls `onLost` when another tab has replaced the session. From then on reads and writes of this tab never settle,
 * until it reloads.
 */
export function watchSession(onLost: () => void) {
  own = { session: readSession(), onLost };
  window.addEventListener('storage', isSessionLost);
  // The browser's back-forward cache can restore a page with its old state.
  window.addEventListener('pageshow', isSessionLost);
}
