import { useState } from 'react';

import { useWithNews } from '@/hooks/use-with-news';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';
import type { PlayingItem } from '@/models/playing-item';
import type { Queue } from '@/models/queue';
import { useAppSelector } from '@/store/hooks';
import type { VideoPlayerState } from '@/store/video-player';

type Position = Pick<VideoPlayerState, 'currentArtwork' | 'currentChannel'>;

function findItem({ artworks, channels }: Queue, { currentArtwork, currentChannel }: Position) {
  const channel = channels.find(({ id }) => id === currentChannel) ?? null;
  const works = currentChannel === null ? artworks : getUnsortedChannelAWs(channel);
  const artwork = works.find(({ id }) => id === currentArtwork);
  return artwork && { artwork, channel };
}

const isAt = ({ artwork, channel }: PlayingItem, { currentArtwork, currentChannel }: Position) =>
  artwork.id === currentArtwork && (channel?.id ?? null) === currentChannel;

/**
 * The work to play, with its channel. Keeps the same object until another work's turn: every edit of the queue
 * creates new ones, which must not restart the playback. Only the texts follow the edits of the work: a newer record
 * can also name another file, or none while that is in process.
 */
export function usePlayingItem(): PlayingItem | null {
  const currentArtwork = useAppSelector(({ videoPlayer }) => videoPlayer.currentArtwork);
  const currentChannel = useAppSelector(({ videoPlayer }) => videoPlayer.currentChannel);
  const playlist = useAppSelector(({ videoPlayer }) => videoPlayer.playlist);
  const [item, setItem] = useState<PlayingItem | null>(null);
  const edited = useWithNews(item?.artwork);

  const position = { currentArtwork, currentChannel: currentChannel ?? null };
  if (item && edited && isAt(item, position)) {
    const { title, description } = edited;
    return edited === item.artwork ? item : { ...item, artwork: { ...item.artwork, title, description } };
  }
  const found = findItem(playlist, position) ?? null;
  if (found !== item) setItem(found);
  return found;
}
