import type { Channel } from '@/models/channel';
import { useAppSelector } from '@/store/hooks';
import { selectSubscribedChannelIds } from '@/store/my-area-selectors';
import { formatChannel } from '@/view-models/channel';
import { getLabels } from '@/view-models/channel-labels';

import { useViewer } from './use-viewer';

/** Whether the person has saved the artcast or added the catalogue; up to date on every screen. */
export const useIsSubscribed = (channelId: Channel['id']) =>
  useAppSelector((state) => selectSubscribedChannelIds(state).has(channelId));

/** Home's preset, which shortens the names of channels. People see the whole name that they gave their own. */
export const useNamePreset = (channel?: Channel) =>
  useAppSelector(({ layouts, userData }) =>
    userData.id && channel?.creator?.user_id === userData.id ? null : layouts.selectedDiscoverLayoutPresetKey,
  );

export type ChannelView = ReturnType<typeof useChannelView>;

/** What a screen shows of a channel, updated when the person saves or removes it elsewhere. */
export function useChannelView(channel: Channel, showHiddenLabel?: boolean, context?: string) {
  const viewer = useViewer(useIsSubscribed(channel.id));
  const presetKey = useNamePreset(channel);
  return {
    ...formatChannel(channel, presetKey),
    isOwner: Boolean(viewer.id) && channel.creator?.user_id === viewer.id,
    labels: getLabels(channel, viewer, showHiddenLabel, context),
  };
}
