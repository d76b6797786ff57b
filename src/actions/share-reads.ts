/**
 * One read of a record runs at a time, and whoever asks meanwhile shares one more after it: a running one may not know
 * of what made them ask.
 */
export function shareReads<Id, Result>(read: (id: Id) => Promise<Result>) {
  const running = new Map<Id, Promise<Result>>();
  const waiting = new Map<Id, Promise<Result>>();

  const start = (id: Id) => {
    const started = read(id).finally(() => running.delete(id));
    running.set(id, started);
    return started;
  };
  return (id: Id): Promise<Result> => {
    const current = running.get(id);
    if (!current) return start(id);
    const next =
      waiting.get(id) ??
      current
        .catch(() => undefined)
        .then(() => {
          waiting.delete(id);
          return start(id);
        });
    waiting.set(id, next);
    return next;
  };
}
