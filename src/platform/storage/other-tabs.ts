/**
 * The tabs of a browser share its storage, and with it the session. A tab that still shows one member must not act for
 * another one, who has signed in beside it.
 */

/** Whose session it is, and in which environment of the service. */
const SESSION_KEYS = ['token', 'API'];

const readSession = () => SESSION_KEYS.map((key) => window.localStorage.getItem(key)).join('\n');

/** The session that this tab runs in; absent while nobody watches over it. */
let own: { session: string; onLost: () => void } | undefined;
let isLost = false;

/** Whether another tab has put a session of its own in the place of this one's. */
export function isSessionLost(): boolean {
  if (isLost || !own || readSession() === own.session) return isLost;
  isLost = true;
  own.onLost();
  return true;
}

/** After each change that this tab has made itself. */
export function keepSession() {
  if (own) own.session = readSession();
}

/** Calls back once the session is another tab's. This one then reads and writes nothing more until it starts anew. */
export function watchSession(onLost: () => void) {
  own = { session: readSession(), onLost };
  window.addEventListener('storage', isSessionLost);
  // The browser brings a page that one has left back as it was.
  window.addEventListener('pageshow', isSessionLost);
}
