import { waitBriefly } from '@/api/wait-briefly';
import { findGroupOf } from '@/models/display-groups';
import type { CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

type DisplayId = CurrentDisplay['id'];

/**
 * Order among the writes and reads of one record: writes run one after the other, and a read that a write has
 * overtaken is out of date, so it is done again.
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

/** What a group is told its members take over, so they share the turn of their group. */
const sharedId = (id: DisplayId): DisplayId =>
  (typeof id === 'number' && findGroupOf(store.getState().remote.devices, id)?.id) || id;

/** A turn for each display. */
function inTurnByDisplay() {
  const turns = new Map<DisplayId, ReturnType<typeof inTurn>>();
  return (id: DisplayId) => {
    const key = sharedId(id);
    const turn = turns.get(key) ?? inTurn();
    turns.set(key, turn);
    return turn;
  };
}

/** The queues that TVs play. */
export const tvQueueTurn = inTurnByDisplay();
/** The settings of displays: every save carries the whole record. */
export const displaySettingsTurn = inTurnByDisplay();
/** What older players and groups of them are told to show. */
export const displayContentTurn = inTurnByDisplay();
/** The person's credits: a charge is known by the balance before and after it. */
export const creditsTurn = inTurn();

const lastOrders = new Map<DisplayId, Promise<unknown>>();

/**
 * Sends an order once the one before it has reached the display: of "pause" and "play" the last one given holds. One
 * that gets no answer holds up the next for a moment only.
 */
export function orderInTurn<Answer>(id: DisplayId, send: () => Promise<Answer>): Promise<Answer> {
  const key = sharedId(id);
  const before = lastOrders.get(key);
  const answer = before ? waitBriefly(before).then(send) : send();
  const end = answer
    .catch(() => undefined)
    .finally(() => {
      if (lastOrders.get(key) === end) lastOrders.delete(key);
    });
  lastOrders.set(key, end);
  return answer;
}
