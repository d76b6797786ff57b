import { awaitedUntil } from '@/api/awaited';

/** Whoever asks next waits no longer than that for a running read: its call may have died without a word. */
const PATIENCE = 5000;

interface Read<Result> {
  answer: Promise<Result>;
  /** Those who wait for it take the newer answer, if that comes first. */
  overtake: (newer: Promise<Result>) => void;
}

function untilEnd(answer: Promise<unknown>) {
  return new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(end, PATIENCE);
    answer.then(end, end);
  });
}

/**
 * One read of a record runs at a time, and whoever asks meanwhile shares one more after it: a running one may not know
 * of what made them ask.
 */
export function shareReads<Id, Result>(read: (id: Id) => Promise<Result>) {
  const running = new Map<Id, Read<Result>>();
  const waiting = new Map<Id, Promise<Result>>();

  const start = (id: Id) => {
    let overtake: Read<Result>['overtake'] = () => {};
    const answer = new Promise<Result>((resolve, reject) => {
      overtake = (newer) => void newer.then(resolve, reject);
      awaitedUntil(undefined, () => read(id)).then(resolve, reject);
    }).finally(() => {
      if (running.get(id)?.answer === answer) running.delete(id);
    });
    running.get(id)?.overtake(answer);
    running.set(id, { answer, overtake });
    return answer;
  };
  return (id: Id): Promise<Result> => {
    const current = running.get(id);
    const next =
      waiting.get(id) ??
      (current &&
        untilEnd(current.answer).then(() => {
          waiting.delete(id);
          return start(id);
        }));
    if (!next) return start(id);
    waiting.set(id, next);
    return next;
  };
}
