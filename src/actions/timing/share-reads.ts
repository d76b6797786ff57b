import { awaitedUntil } from '@/api/awaited';
import { inThisSession, perSession } from '@/store/session';

/** The longest time in milliseconds to wait for a running read, which may never settle. */
const PATIENCE = 5000;

interface Read<Result> {
  answer: Promise<Result>;
  /** Settles this read with the newer one's result, if that arrives first. */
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
 * Runs one read of a record at a time. All calls during a read share one more read after it, because the running one
 * may miss the change that caused them. `join` is for calls without such a cause: the running read will do.
 */
export function shareReads<Id, Result, Details extends unknown[] = []>(
  read: (id: Id, ...details: Details) => Promise<Result>,
) {
  const ofSession = perSession(() => ({
    running: new Map<Id, Read<Result>>(),
    waiting: new Map<Id, Promise<Result>>(),
  }));

  const start = (id: Id, ...details: Details) => {
    const { running } = ofSession();
    let overtake: Read<Result>['overtake'] = () => {};
    const answer = new Promise<Result>((resolve, reject) => {
      overtake = (newer) => void newer.then(resolve, reject);
      awaitedUntil(undefined, () => read(id, ...details)).then(resolve, reject);
    }).finally(() => {
      if (running.get(id)?.answer === answer) running.delete(id);
    });
    running.get(id)?.overtake(answer);
    running.set(id, { answer, overtake });
    return answer;
  };
  const readAnew = (id: Id, ...details: Details): Promise<Result> => {
    const { running, waiting } = ofSession();
    const current = running.get(id);
    const next =
      waiting.get(id) ??
      (current &&
        inThisSession(untilEnd(current.answer)).then(() => {
          waiting.delete(id);
          return start(id, ...details);
        }));
    if (!next) return start(id, ...details);
    waiting.set(id, next);
    return next;
  };
  const join = (id: Id, ...details: Details) =>
    ofSession().running.get(id)?.answer ?? readAnew(id, ...details);
  return Object.assign(readAnew, { join });
}
