import { getArtcasts, getCatalogs } from '@/api/own-content';
import type { Channel, ChannelType } from '@/models/channel';
import { setCreatedArtcastsCounter, setCreatedCatalogsCounter } from '@/store/content-counters';
import { setArtcasts, setCatalogs } from '@/store/my-area';
import { store } from '@/store/store';

const LISTS = {
  AC: { read: getArtcasts, keep: setArtcasts, count: setCreatedArtcastsCounter },
  CT: { read: getCatalogs, keep: setCatalogs, count: setCreatedCatalogsCounter },
} as const;

/** Reloads all of the user's own playlists or catalogues after one was created. The newest comes first. */
export async function renewOwnChannels(type: ChannelType): Promise<Channel[] | undefined> {
  const { read, keep, count } = LISTS[type];
  const channels = await read(0);
  if (!channels?.length) return undefined;
  store.dispatch(keep(channels));
  store.dispatch(count(channels.length));
  return channels;
}
