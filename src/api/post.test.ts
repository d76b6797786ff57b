/*
 * Checks what becomes of calls that are still waiting when the session ends. Those made through
 * `post` stay silent for good, while a balance request and a wait wrapped in `untilSessionEnds`
 * still settle, with undefined. Each test starts with person 7 signed in and a service that
 * answers with a balance of 3.
 */
import { untilSessionEnds } from '@/store/session';
import { reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { getUserBalance } from './credits';
import { post } from './post';
import { fakeService } from './testing/fake-service';

const service = fakeService();
const signIn = (id: number) => store.dispatch(setUserData({ id }));
const signOut = () => store.dispatch(reset());
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  signOut();
  signIn(7);
  service.answer({ json: { data: { balance: 3 } } });
});

it.each([
  ['signed out', signOut],
  ['left the app to somebody else', () => signIn(8)],
  ['signed out and in again', () => (signOut(), signIn(7))],
])('gives no answer to those who asked before the person has %s', async (_, endSession) => {
  const goOn = jest.fn();
  void post('/a').then(goOn, goOn);
  service.answer('no reply');
  void post('/b').then(goOn, goOn);
  service.answer('not JSON');
  void post('/c').then(goOn, goOn);
  endSession();
  // Gives a wrong continuation time to run; without the pause the next check would pass before a
  // reply could arrive.
  await settled();
  expect(goOn).not.toHaveBeenCalled();

  // A call that starts after the change belongs to the new state and resolves as usual.
  service.answer({ json: { data: 1 } });
  await expect(post('/d')).resolves.toEqual({ data: 1 });
});

it('follows payments to their end, and waits that must go on', async () => {
  const balance = getUserBalance();
  const waiting = untilSessionEnds(post('/a'));
  signIn(8);
  await expect(balance).resolves.toBeUndefined();
  await expect(waiting).resolves.toBeUndefined();
});
