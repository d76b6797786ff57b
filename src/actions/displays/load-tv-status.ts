import { getArtworkData, getChannelData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import { getChannelAWs } from '@/models/channel-artworks';
import { setCurrentVideo, type AaTvPlayerState } from '@/store/aa-tv-player';
import { setSettings, type RemoteStatus } from '@/store/remote';
import { store } from '@/store/store';

import { readDisplaySettings } from './read-display-settings';
import { readForCurrent } from './read-for-current';
import { refreshDisplayStatus } from './refresh-display-status';

type Playing = Pick<AaTvPlayerState, 'currentArtwork' | 'currentChannel'>;

const NOTHING: Playing = { currentArtwork: null, currentChannel: null };

/** Returns whether the request succeeded; if not, the existing settings are kept. */
export async function loadTvSettings(): Promise<boolean> {
  const settings = await readForCurrent(
    () => readDisplaySettings(store.getState().remote.current),
    ({ remote }) => remote.current.settings,
  );
  store.dispatch(setSettings(settings));
  return settings !== undefined;
}

const placeOf = ({
  current_status: { currentArtwork, originalArtworkChannelID, currentChannel } = {},
}: RemoteStatus) => ({
  artworkId: currentArtwork,
  origin: originalArtworkChannelID || currentChannel,
});

/** The TV's queue contains the work's record, too. */
function findInQueue(id: Artwork['id']): Artwork | undefined {
  const { artworks, channels } = store.getState().aaTVPlayer.playlist;
  return [...artworks, ...channels.flatMap((channel) => channel.artworks ?? [])].find(
    (work) => work.id === id,
  );
}

async function readChannel(id: number) {
  const held = store.getState().aaTVPlayer.currentChannel;
  return (await getChannelData(id, 1)) ?? (held?.id === id ? held : undefined);
}

async function readPlaying(status: RemoteStatus): Promise<Playing> {
  const { artworkId, origin } = placeOf(status);
  if (!artworkId) return NOTHING;
  const id = Number(artworkId);
  const channel = origin && origin !== 'custom' ? await readChannel(Number(origin)) : undefined;
  const listed = getChannelAWs(channel).find((work) => work.id === id);
  const artwork = listed ?? (await getArtworkData(id)) ?? findInQueue(id);
  if (!artwork) return NOTHING;
  const downloads = status.downloads?.downloads;
  const downloaded = downloads?.some(({ artworkID }) => Number(artworkID) === id);
  return {
    currentArtwork: { ...artwork, ...(downloads && { downloaded }) },
    currentChannel: (listed && channel) ?? null,
  };
}

/** Loads the artwork and the channel that the steered TV plays, by its last report. */
async function showPlaying(): Promise<void> {
  const { current, status } = store.getState().remote;
  const playing = await readPlaying(status);
  const now = store.getState().remote;
  if (now.current.id !== current.id) return;
  const [before, after] = [placeOf(status), placeOf(now.status)];
  // The TV has changed to another work meanwhile.
  if (before.artworkId !== after.artworkId || before.origin !== after.origin) return showPlaying();
  store.dispatch(setCurrentVideo({ artwork: playing.currentArtwork, channel: playing.currentChannel }));
}

/**
 * Loads everything that the steered TV's remote shows, except the queue. Returns whether the status could be read; if
 * not, the existing one is kept.
 */
export async function loadTvStatus(): Promise<boolean> {
  const [status] = await Promise.all([refreshDisplayStatus(), loadTvSettings()]);
  if (status) await showPlaying();
  return status !== undefined;
}
