import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { toggleSubscribedMember } from '@/actions/own-lists/toggle-subscribed-member';
import { useIsFollowed } from '@/hooks/use-is-saved';
import type { Member } from '@/models/member';
import { useAppSelector } from '@/store/hooks';

/** Following from the member's page; visitors are asked to sign in. Users can't follow themselves. */
export function useFollow(member: Member) {
  const userId = useAppSelector(({ userData }) => userData.id);
  return {
    isFollowed: useIsFollowed(member.id),
    isOwnPage: userId === member.id,
    toggle: async () => (userId ? toggleSubscribedMember(member) : showNeedToLoginAlert()),
  };
}
