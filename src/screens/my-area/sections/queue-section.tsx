import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';
import type { Queue } from '@/models/queue';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCollapsed } from '@/store/video-player';
import { LANGUAGE } from '@/strings/translate';

import { CardStrip, SectionBand } from '../card-strip';
import { SectionArtworkCard } from './artwork-card';

const DEFAULT_LIMIT = 15;

interface QueuedArtwork {
  artwork: Artwork;
  /** Not just the work's id: it can be queued by itself and in several channels. */
  key: string;
}

/** The works queued by themselves, then those of each queued channel. */
function getQueue({ artworks, channels }: Queue): QueuedArtwork[] {
  return [
    ...artworks.map((artwork) => ({ artwork, key: `artwork-${artwork.id}` })),
    ...channels.flatMap((channel) =>
      getUnsortedChannelAWs(channel).map((artwork) => ({
        artwork,
        key: `artwork-${channel.id}-${artwork.id}`,
      })),
    ),
  ];
}

/** The in-app player's queue, shown while something is loaded; every press opens the player. */
export function PlaybackQueueSection({ section }: { section: MyAreaLayoutItem }) {
  const dispatch = useAppDispatch();
  const isPlaying = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  const playlist = useAppSelector(({ videoPlayer }) => videoPlayer.playlist);
  if (!isPlaying) return null;

  const queued = getQueue(playlist).slice(0, section.limit || DEFAULT_LIMIT);
  const artworks = queued.map(({ artwork }) => artwork);
  return (
    <>
      <CardStrip
        title={section.title?.[LANGUAGE]}
        icon={section.icon}
        onShowAll={() => dispatch(setCollapsed(false))}
        items={queued}
        getKey={({ key }) => key}
        renderCard={({ artwork }) => (
          <SectionArtworkCard
            artwork={artwork}
            artworks={artworks}
            context={APP_CONTEXTS.MY_AREA.MY_AREA_PLAYBACK_QUEUE}
          />
        )}
      />
      <SectionBand />
    </>
  );
}
