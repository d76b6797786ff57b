import { useChannelView } from '@/hooks/use-channel-view';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';

import { getAspectRatio } from './card-sizes';
import { ChannelCard, type ChannelCardProps } from './channel-card';
import { CoverMosaic } from './cover-mosaic';
import { PlayOnButton } from './play-on-button';

/** An artcast in a carousel or a grid. */
export function ArtcastCard({ showHiddenLabel, origin, from, ...card }: ChannelCardProps) {
  const { data, context, size = 'large', isUserAuthorized } = card;
  const view = useChannelView(data, showHiddenLabel, context);
  const hasArtworks = Boolean(data.total_artworks || data.artworks?.length);

  return (
    <ChannelCard
      {...card}
      view={view}
      credit={`${translate('subtitles').by} ${view.curator}`}
      aspectRatio={getAspectRatio(size)}
      onPress={() => NavigationService.push('Devozor', { data, from, context, origin })}
      picture={<CoverMosaic images={view.coverImages} />}
      button={
        hasArtworks && (
          <PlayOnButton contentId={data.id} origin={origin} isUserAuthorized={isUserAuthorized} />
        )
      }
    />
  );
}
