import { findGroupOf } from '@/models/display-groups';
import { waitBriefly } from '@/platform/wait-briefly';
import type { CurrentDisplay } from '@/store/remote';
import { inThisSession, perSession } from '@/store/session';
import { store } from '@/store/store';

type DisplayId = CurrentDisplay['id'];

/**
 * Serialises access to one record: writes run one after the other, and a read is repeated if a write started
 * meanwhile.
 */
function inTurn() {
  let lastWrite: Promise<unknown> = Promise.resolve();

  return {
    write<Result>(task: () => Promise<Result>): Promise<Result> {
      const result = lastWrite.then(task);
      lastWrite = result.catch(() => undefined);
      return result;
    },
    async read<Result>(load: () => Promise<Result>): Promise<Result> {
      for (;;) {
        const awaited = lastWrite;
        await awaited;
        const result = await load();
        if (awaited === lastWrite) return result;
      }
    },
  };
}

/** Displays in a group take over its changes, so they share its queue. */
const sharedId = (id: DisplayId): DisplayId =>
  (typeof id === 'number' && findGroupOf(store.getState().remote.devices, id)?.id) || id;

/** A separate queue for each display or group. */
function inTurnByDisplay() {
  const turnsOfSession = perSession(() => new Map<DisplayId, ReturnType<typeof inTurn>>());
  return (id: DisplayId) => {
    const turns = turnsOfSession();
    const key = sharedId(id);
    const turn = turns.get(key) ?? inTurn();
    turns.set(key, turn);
    return turn;
  };
}

/** The playback queues of TVs. */
export const tvQueueTurn = inTurnByDisplay();
/** The settings of displays; each save sends the whole record. */
export const displaySettingsTurn = inTurnByDisplay();
/** The content of older players and groups. */
export const displayContentTurn = inTurnByDisplay();
/**
 * The user's credits: a charge is recognised by comparing the balance before and after it. Its tasks must settle even
 * if the session ends: a next one would otherwise wait for ever, or overtake a running charge.
 */
export const creditsTurn = inTurn();

const ordersOfSession = perSession(() => new Map<DisplayId, Promise<unknown>>());

/**
 * Sends a command after the response to the previous one, so that of "pause" and "play" the last one wins. Waits only
 * briefly for a response that doesn't come.
 */
export function orderInTurn<Answer>(id: DisplayId, send: () => Promise<Answer>): Promise<Answer> {
  const lastOrders = ordersOfSession();
  const key = sharedId(id);
  const before = lastOrders.get(key);
  const answer = before ? inThisSession(waitBriefly(before)).then(send) : send();
  const end = answer
    .catch(() => undefined)
    .finally(() => {
      if (lastOrders.get(key) === end) lastOrders.delete(key);
    });
  lastOrders.set(key, end);
  return answer;
}
