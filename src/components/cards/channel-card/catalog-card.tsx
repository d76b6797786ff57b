import { StyleSheet } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { useChannelView } from '@/hooks/use-channel-view';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';

import { CATALOG_ASPECT_RATIO, getAspectRatio } from './card-sizes';
import { ChannelCard, type ChannelCardProps } from './channel-card';

/** A catalogue in a carousel or a grid. Small cards show only the picture. */
export function CatalogCard({ showHiddenLabel, origin, from, ...card }: ChannelCardProps) {
  const { data, context, size = 'large' } = card;
  const view = useChannelView(data, showHiddenLabel);

  return (
    <ChannelCard
      {...card}
      view={view}
      credit={`${translate('subtitles').catalogBy} ${view.curator}`}
      aspectRatio={size === 'large' ? CATALOG_ASPECT_RATIO : getAspectRatio(size)}
      onPress={() => NavigationService.push('Catalog', { data, from, context, origin })}
      picture={<Picture source={view.image} contentFit="cover" style={StyleSheet.absoluteFill} />}
      hasMenu={size !== 'small'}
    />
  );
}
