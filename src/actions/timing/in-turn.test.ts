/*
 * Checks the order in which queued saves, reads and orders of displays run. Promises that settle
 * late or never stand in for slow calls, and the user id in the store is changed to begin another
 * session.
 */
import type { DisplayDevice } from '@/models/display';
import { setDevices } from '@/store/remote';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { displaySettingsTurn, orderInTurn } from './in-turn';

test('a slow save holds up its own display and the group that it belongs to, and no other', async () => {
  const device = (id: number) => ({ id }) as DisplayDevice;
  store.dispatch(
    setDevices([
      { id: '0', devices: [device(1), device(2)] },
      { id: '71', name: 'Gallery', devices: [device(3), device(4)] },
    ]),
  );
  const done: unknown[] = [];
  let answer = () => {};
  // Both saves use this, so `answer` ends up holding the resolver of the later one, for display 3.
  // The save of display 1 stays open to the end, and its read never gets into `done`.
  const slow = () => new Promise<void>((resolve) => (answer = resolve));
  const read = (id: number | string) =>
    displaySettingsTurn(id)
      .read(async () => id)
      .then((read) => done.push(read));

  const saves = [1, 3].map((id) => displaySettingsTurn(id).write(slow));
  const reads = [1, 2, 3, 4, '71'].map(read);
  // Display 2 is listed with display 1 but under the id '0', and must not wait for it.
  await reads[1];
  expect(done).toEqual([2]);
  answer();
  await saves[1];
  await Promise.all(reads.slice(2));
  expect(done).toEqual([2, 3, 4, '71']);
});

test('orders reach a display as they were given, also when one of them gets no answer', async () => {
  jest.useFakeTimers();
  const sent: string[] = [];
  const order = (id: number, name: string, answer: Promise<unknown> = Promise.resolve()) =>
    orderInTurn(id, () => {
      sent.push(name);
      return answer;
    });
  void order(1, 'pause', new Promise((resolve) => setTimeout(resolve, 1000)));
  void order(1, 'play', new Promise(() => {}));
  void order(1, 'jump');
  void order(2, 'pause another');
  await jest.advanceTimersByTimeAsync(900);
  expect(sent).toEqual(['pause', 'pause another']);
  // At 1100 ms "pause" has been answered, at 1000, so "play" is out.
  await jest.advanceTimersByTimeAsync(200);
  expect(sent.slice(2)).toEqual(['play']);
  // "play" is never answered. The wait for it began when "jump" was given, at 0 ms, and must run
  // out between 1100 and 4100 ms.
  await jest.advanceTimersByTimeAsync(3000);
  expect(sent.slice(3)).toEqual(['jump']);
  jest.useRealTimers();
});

test('what a session has left unfinished holds up nothing in the next one', async () => {
  const endless = () => new Promise<void>(() => {});
  store.dispatch(setUserData({ id: 7 }));
  void displaySettingsTurn(9).write(endless);
  void orderInTurn(9, endless);
  const waiting = jest.fn(async () => 'of the last session');
  void displaySettingsTurn(9).write(waiting);
  void orderInTurn(9, waiting);

  // Another user id gives display 9 new, empty queues.
  store.dispatch(setUserData({ id: 8 }));
  await expect(displaySettingsTurn(9).write(async () => 'saved')).resolves.toBe('saved');
  await expect(orderInTurn(9, async () => 'sent')).resolves.toBe('sent');
  expect(waiting).not.toHaveBeenCalled();
});
