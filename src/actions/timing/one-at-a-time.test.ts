/*
 * Checks that a second change of the same record is dropped while the first runs, and that a
 * change left hanging doesn't block the next user.
 */
import { post } from '@/api/post';
import { fakeService } from '@/api/testing/fake-service';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { oneAtATime } from './one-at-a-time';

fakeService();
const signIn = (id: number) => store.dispatch(setUserData({ id }));

it('changes a record once at a time, and locks nothing in the next session', async () => {
  signIn(7);
  const changeOnce = oneAtATime();
  const change = jest.fn(async () => void (await post('/a')));
  void changeOnce(1, change);
  void changeOnce(1, change);
  // The change starts synchronously, so the count is final without waiting.
  expect(change).toHaveBeenCalledTimes(1);

  // The reply to the first change never comes through.
  signIn(8);
  await changeOnce(1, change);
  expect(change).toHaveBeenCalledTimes(2);
});
