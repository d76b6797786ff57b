import { setLockParams, type LockParams } from '@/store/remote';
import { store } from '@/store/store';

const TRIES = 5;
const WAIT = 5 * 60_000;

/** One count for all displays: it guards against guessing, and one code often opens several of them. */
let triesLeft = TRIES;
/** When the wrong codes are forgiven, the earliest first. */
let ends: number[] = [];

const lockParams = () => store.getState().remote.lockParams;
/** Only the wait changes: exemptions may have come and gone since it began. */
const setWait = (wait: Pick<LockParams, 'tryLater' | 'tryLaterEnd'>) =>
  void store.dispatch(setLockParams({ ...lockParams(), ...wait }));

/** After too many wrong codes none is accepted for a while, not even when the app has been started anew. */
export function mayTryCode(): boolean {
  const { tryLater, tryLaterEnd = 0 } = lockParams();
  if (tryLater && Date.now() < tryLaterEnd) return false;
  if (triesLeft > 0) return true;
  setWait({ tryLater: true, tryLaterEnd: ends[0] });
  return false;
}

export function countWrongCode() {
  triesLeft--;
  ends.push(Date.now() + WAIT);
  setTimeout(() => {
    ends = ends.slice(1);
    triesLeft = TRIES;
    setWait({ tryLater: false, tryLaterEnd: undefined });
  }, WAIT);
}

export function forgiveWrongCodes() {
  triesLeft = TRIES;
}
