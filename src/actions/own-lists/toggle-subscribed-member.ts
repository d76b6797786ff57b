import { showAddMemberToFavoritesToast, showRemoveMemberFromFavoritesToast } from '@/alerts/toast-presets';
import { followUser, unfollowUser } from '@/api/own-content';
import type { FollowedMember } from '@/models/member';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { subscribeToMember, unsubscribeFromMember } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';

import { oneAtATime } from '../timing/one-at-a-time';

const changeOnce = oneAtATime();

const sayItFailed = () => showShortToast(translate('alerts').someErrorHappened);

async function follow(member: FollowedMember, ownId: number, disabledAction: boolean, context?: string) {
  if (!(await followUser(ownId, [member.id]))) return sayItFailed();
  store.dispatch(subscribeToMember(member));
  showAddMemberToFavoritesToast(disabledAction, context);
}

async function unfollow(member: FollowedMember, ownId: number) {
  if (!(await unfollowUser(ownId, member.id))) return sayItFailed();
  store.dispatch(unsubscribeFromMember(member.id));
  showRemoveMemberFromFavoritesToast(member);
}

/** Follows a member; if already followed, asks whether to stop. */
export async function toggleSubscribedMember(
  member: FollowedMember,
  disabledAction = false,
  context?: string,
) {
  const { userData, myArea } = store.getState();
  const followed = myArea.subscribedMembers.find(({ id }) => id === member.id);
  if (!userData.id) return;
  const ownId = userData.id;
  if (!followed) return changeOnce(member.id, () => follow(member, ownId, disabledAction, context));

  const name = member.display_name ?? followed.display_name ?? '';
  const { unfollowMember, questionUnfollowMember } = translate('alerts');
  systemAlert(unfollowMember, fillIn(questionUnfollowMember, { artistName: name }), [
    { text: translate('buttons').cancel, style: 'cancel' },
    {
      text: translate('buttons').unfollow,
      style: 'destructive',
      onPress: () => void changeOnce(member.id, () => unfollow(member, ownId)),
    },
  ]);
}
