/*
 * Lists the followed members page by page and counts them with a separate request. Both results
 * live in the store: the pages in the list of My area, the total among the content counters. The
 * counted list gets both, together with the function that reads the total again. Rows open a
 * member, their marks toggle the following, and a sheet offers more members.
 */
import { useState } from 'react';

import { toggleSubscribedMember } from '@/actions/own-lists/toggle-subscribed-member';
import { getUserFollowingsCount } from '@/api/counters';
import { getUserFollowings } from '@/api/own-content';
import type { FollowedMember, Member } from '@/models/member';
import { NavigationService } from '@/routes/navigation-service';
import { setFavoriteMembersCounter } from '@/store/content-counters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSubscribedMembers } from '@/store/my-area';
import { translate } from '@/strings/translate';

import { useCountedList } from '../use-counted-list';
import { FollowedList } from './followed-list';
import { MemberRow } from './member-row';
import { MemberSheet } from './member-sheet';

/**
 * Uses push, so a new screen opens even if another member's is already in the stack. The cast
 * changes the type alone: the screen receives the record as it is.
 */
const open = (member: FollowedMember) =>
  NavigationService.push('Member', { data: member as Member, from: translate('buttons').back });

/** Every member whom the person follows. */
export function FollowedMembers() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ userData }) => userData.id);
  const followed = useAppSelector(({ myArea }) => myArea.subscribedMembers);
  const total = useAppSelector(({ contentCounters }) => contentCounters.membersCounter);
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  // Without a user id no request is made, and the test for a number leaves the counter as it was.
  // A reply of 0 passes the test and is stored.
  const readTotal = async () => {
    const count = userId && (await getUserFollowingsCount(userId));
    if (typeof count === 'number') dispatch(setFavoriteMembersCounter(count));
  };
  const paging = useCountedList<FollowedMember>(
    {
      source: getUserFollowings,
      pageSize: 15,
      kept: [followed, (list) => dispatch(setSubscribedMembers(list))],
    },
    readTotal,
    { key: 'subscribedMembers', total },
  );

  const { member, members } = translate('subtitles');
  // The request for the count can fail alone.
  const count = total || followed.length;
  // A total of 0 falls back to the loaded list too: 0 counted and 3 loaded gives 3. Otherwise the
  // total wins, since the list may hold only the first 15 of 42.
  return (
    <FollowedList
      title={translate('myAreaTitles').myFollowedMembers}
      counter={`${count} ${count === 1 ? member : members}`}
      paging={paging}
      getKey={({ id }) => `member-${id}`}
      renderRow={(data) => (
        <MemberRow
          member={data}
          onPress={() => open(data)}
          onFollowPress={() => void toggleSubscribedMember(data)}
        />
      )}
      add={{
        icon: 'user-plus',
        label: translate('headers').followMembers,
        invitation: translate('buttons').selectFavoriteMembers,
        onPress: () => setIsSheetOpen(true),
      }}
    >
      <MemberSheet isOpen={isSheetOpen} onClose={() => setIsSheetOpen(false)} />
    </FollowedList>
  );
}
