import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';
import { setLockParams, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

type DisplayId = NonNullable<CurrentDisplay['id']>;

interface Tries {
  wrong: number;
  /** Time in milliseconds at which they are forgotten. */
  end: number;
}

const TRIES = 5;
const WAIT = 5 * 60_000;
const KEY = 'lockTries';

/** By display id. Kept in the device's storage, so that a restart gives no new tries. */
let held: Promise<Map<DisplayId, Tries>> | undefined;

const read = () =>
  (held ??= getFromAsyncStorage<[DisplayId, Tries][]>(KEY)
    .catch(() => null)
    .then((stored) => new Map(stored)));

/**
 * Undefined once expired. An end further away than `WAIT` means that the clock was set back: ignored, else the wait
 * would grow.
 */
async function triesOf(id: DisplayId): Promise<Tries | undefined> {
  const tries = (await read()).get(id);
  const left = (tries?.end ?? 0) - Date.now();
  return left > 0 && left <= WAIT ? tries : undefined;
}

async function change(id: DisplayId, tries: Tries | undefined) {
  const all = await read();
  if (tries) all.set(id, tries);
  else all.delete(id);
  // If saving fails, the count continues in memory.
  await saveToAsyncStorage(KEY, [...all]).catch(() => undefined);
}

function showWait(tryLater: boolean) {
  const { lockParams } = store.getState().remote;
  if (lockParams.tryLater !== tryLater) store.dispatch(setLockParams({ ...lockParams, tryLater }));
}

/** False after too many wrong codes, until the wait is over. */
export async function mayTryCode(id: DisplayId): Promise<boolean> {
  const tries = await triesOf(id);
  const mayTry = !tries || tries.wrong < TRIES;
  showWait(!mayTry);
  if (!mayTry) setTimeout(() => showWait(false), tries.end - Date.now());
  return mayTry;
}

export async function countWrongCode(id: DisplayId) {
  const { wrong, end } = (await triesOf(id)) ?? { wrong: 0, end: Date.now() + WAIT };
  await change(id, { wrong: wrong + 1, end });
}

export const forgiveWrongCodes = (id: DisplayId) => change(id, undefined);
