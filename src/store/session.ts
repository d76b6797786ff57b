/**
 * What belongs to one session: it ends when the person signs out or somebody else signs in. What still runs by
 * then must neither show nor change anything in the next one.
 */
import { store } from './store';

let session = new AbortController();
let personId = store.getState().userData.id;

store.subscribe(() => {
  const { id } = store.getState().userData;
  if (id === personId) return;
  personId = id;
  session.abort();
  session = new AbortController();
});

/** Call this before a wait: the returned function tells whether the session has lasted since. */
export function rememberSession(): () => boolean {
  const { signal } = session;
  return () => !signal.aborted;
}

/** The same result, but the promise never settles once the session has ended, so that no caller goes on. */
export function inThisSession<Result>(waiting: Promise<Result>): Promise<Result> {
  const isRunning = rememberSession();
  return new Promise((resolve, reject) => {
    waiting.then(
      (result) => isRunning() && resolve(result),
      (reason: Error) => isRunning() && reject(reason),
    );
  });
}

/** For what must go on all the same: resolves with undefined when the session ends first. */
export function untilSessionEnds<Result>(waiting: Promise<Result>): Promise<Result | undefined> {
  const { signal } = session;
  return new Promise((resolve, reject) => {
    const end = () => resolve(undefined);
    signal.addEventListener('abort', end);
    waiting.then(resolve, reject).finally(() => signal.removeEventListener('abort', end));
  });
}

/**
 * For locks and queues that outlive screens: a new state for each session, since what holds the old one may never
 * settle.
 */
export function perSession<State>(create: () => State): () => State {
  let held: { state: State; isRunning: () => boolean } | undefined;
  return () => {
    if (!held?.isRunning()) held = { state: create(), isRunning: rememberSession() };
    return held.state;
  };
}
