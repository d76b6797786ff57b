/*
 * Checks following and unfollowing of members and genres with the real store, while requests,
 * toasts and alerts are mocked. The mocked requests resolve to true or false for a confirmed or
 * refused change, and the helpers read the result from the store and the toasts. Unfollowing
 * passes through an alert, so `confirm` has to press its button before the store can change.
 */
import { followUser, unfollowUser } from '@/api/own-content';
import { subscribeToThemes, unsubscribeFromThemes } from '@/api/themes';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { askToUnfollowTheme, toggleFollowedTheme } from './follow-theme';
import { toggleSubscribedMember } from './toggle-subscribed-member';

jest.mock('@/api/own-content');
jest.mock('@/api/themes');
jest.mock('@/platform/short-toast');
jest.mock('@/platform/system-alert');

const FAILED = 'Some error happened';
const member = { id: 7, display_name: 'Ada' };
const theme = { id: 3, name: 'Sea', thumbnail_path: '' };

const toasts = () => jest.mocked(showShortToast).mock.calls.map(([text]) => text);
const followed = () => {
  const { subscribedMembers, subscribedThemes } = store.getState().myArea;
  return [subscribedMembers.length, subscribedThemes.length];
};
const confirm = async () => {
  // Takes the newest alert, since earlier ones stay recorded, and presses button 1, the one that
  // confirms.
  jest.mocked(systemAlert).mock.calls.at(-1)?.[2]?.[1].onPress?.();
  // The handler returns nothing to wait for. The tick callback runs after the promise callbacks
  // that are already queued, which is enough because the mocked requests resolve at once.
  await new Promise(process.nextTick);
};

beforeEach(() => {
  // Clears the recorded calls, which `toasts` and the call counts depend on, but keeps the mocked
  // results.
  jest.clearAllMocks();
  store.dispatch(reset());
  store.dispatch(setUserData({ id: 1 }));
});

it('follows once, however often people press, and asks before it stops', async () => {
  [followUser, unfollowUser, subscribeToThemes, unsubscribeFromThemes].forEach((call) =>
    jest.mocked(call as typeof followUser).mockResolvedValue(true),
  );
  await Promise.all([toggleSubscribedMember(member), toggleSubscribedMember(member)]);
  // The second press arrives while the first still waits. If it ran afterwards instead, it would
  // find the genre in the store and unfollow it.
  await Promise.all([toggleFollowedTheme(theme), toggleFollowedTheme(theme)]);
  expect(followUser).toHaveBeenCalledTimes(1);
  expect(subscribeToThemes).toHaveBeenCalledTimes(1);
  expect(store.getState().contentCounters.membersCounter).toBe(1);

  // A further press on a followed member only opens the alert, so both lists still hold one entry
  // until `confirm`.
  await toggleSubscribedMember(member);
  expect(followed()).toEqual([1, 1]);
  await confirm();
  askToUnfollowTheme(theme);
  await confirm();
  expect(followed()).toEqual([0, 0]);
});

it('changes nothing that the service did not confirm, and says so', async () => {
  jest.mocked(followUser).mockResolvedValue(false);
  jest.mocked(subscribeToThemes).mockResolvedValue(false);
  await toggleSubscribedMember(member);
  await toggleFollowedTheme(theme);
  expect(followed()).toEqual([0, 0]);
  expect(toasts()).toEqual([FAILED, FAILED]);
});
