import { useMemo } from 'react';

import type { Channel } from '@/models/channel';
import { useAppSelector } from '@/store/hooks';
import { selectSubscribedChannelIds } from '@/store/my-area-selectors';
import { formatChannel } from '@/view-models/channel';

/** Whether the person has saved the artcast or added the catalogue; up to date on every screen. */
export const useIsSubscribed = (channelId: Channel['id']) =>
  useAppSelector((state) => selectSubscribedChannelIds(state).has(channelId));

/** What a screen shows of a channel, updated when the person saves or removes it elsewhere. */
export function useChannelView(channel: Channel, showHiddenLabel?: boolean, context?: string) {
  const isSubscribed = useIsSubscribed(channel.id);
  const presetKey = useAppSelector(({ layouts }) => layouts.selectedDiscoverLayoutPresetKey);
  const userId = useAppSelector(({ userData }) => userData.id);
  return useMemo(
    () => formatChannel(channel, showHiddenLabel, context),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- it reads the last three from the store
    [channel, showHiddenLabel, context, isSubscribed, presetKey, userId],
  );
}
