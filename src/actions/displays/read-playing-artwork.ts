import { awaitedUntil } from '@/api/awaited';
import { getArtworkData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { CurrentStatus } from '@/models/display';
import { findInPlaylist } from '@/models/player-playlist';
import { perSession } from '@/store/session';

/** The artwork that a display plays, in one format for all types of displays. */
export interface PlayingArtwork {
  id: Artwork['id'];
  title: string;
  artist: string;
  thumbnail: string;
}

const readsOfSession = perSession(() => new Map<string, Promise<PlayingArtwork | undefined>>());

async function read(id: number, channelId?: number): Promise<PlayingArtwork | undefined> {
  const artwork = await getArtworkData(id, channelId);
  return (
    artwork && {
      id: artwork.id,
      title: artwork.title,
      artist: artwork.artist.display_name,
      thumbnail: artwork.thumbnail_path,
    }
  );
}

/** Shares one request between the display's button and card, which both load at the same moment. */
function readOnce(id: number, channelId?: number) {
  const reads = readsOfSession();
  const key = `${id} in ${channelId}`;
  const begin = () => read(id, channelId).finally(() => reads.delete(key));
  const reading = reads.get(key) ?? awaitedUntil(undefined, begin);
  reads.set(key, reading);
  return reading;
}

/** The artwork that a display plays by its last report; undefined if there is none or it can't be loaded. */
export async function readPlayingArtwork(
  status: CurrentStatus,
  isTvApp: boolean,
): Promise<PlayingArtwork | undefined> {
  if (isTvApp) {
    const { currentArtwork, currentChannel } = status;
    const channel = status.originalArtworkChannelID || currentChannel;
    return currentArtwork ? readOnce(currentArtwork, channel === 'custom' ? undefined : channel) : undefined;
  }
  const { CurItem, CurChannel, CurContentType, Playlist = [] } = status;
  if (!CurItem) return undefined;
  if (CurContentType === 'discover') return readOnce(CurItem, CurChannel);
  const work = findInPlaylist(Playlist, CurItem);
  return (
    work && { id: work.original_id, title: work.name, artist: work.artist ?? '', thumbnail: work.thumb ?? '' }
  );
}
