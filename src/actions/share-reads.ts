/** Whoever asks next waits no longer than that for a running read: its call may have died without a word. */
const PATIENCE = 5000;

function untilEnd(read: Promise<unknown>) {
  return new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(end, PATIENCE);
    read.then(end, end);
  });
}

/**
 * One read of a record runs at a time, and whoever asks meanwhile shares one more after it: a running one may not know
 * of what made them ask.
 */
export function shareReads<Id, Result>(read: (id: Id) => Promise<Result>) {
  const running = new Map<Id, Promise<Result>>();
  const waiting = new Map<Id, Promise<Result>>();

  const start = (id: Id) => {
    const started = read(id).finally(() => {
      if (running.get(id) === started) running.delete(id);
    });
    running.set(id, started);
    return started;
  };
  return (id: Id): Promise<Result> => {
    const current = running.get(id);
    const next =
      waiting.get(id) ??
      (current &&
        untilEnd(current).then(() => {
          waiting.delete(id);
          return start(id);
        }));
    if (!next) return start(id);
    waiting.set(id, next);
    return next;
  };
}
