import { loadMoodsMoments } from '@/actions/load-art-metadata';
import { MoodsMomentsCard } from '@/components/cards/moods-moments-card';
import { MoreTile } from '@/components/cards/picture-tile/more-tile';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE } from '@/strings/translate';

import { TileCarousel } from './tile-carousel';

interface MoodsMomentsListProps {
  data: DiscoverLayoutItem;
  /** Label of the back button on the full list. */
  from: string;
  isRefresh?: boolean;
  hasBoldTitle?: boolean;
}

/** Moods and moments, on Home and on the overview of Search. */
export function MoodsMomentsList({
  data,
  from,
  isRefresh = false,
  hasBoldTitle = data.boldTitle ?? false,
}: MoodsMomentsListProps) {
  const moodsMoments = useAppSelector(({ artMetadata }) => artMetadata.moodsMoments);
  const showAll = () => NavigationService.push('MoodsAndMoments', { title: data.title?.[LANGUAGE], from });
  return (
    <TileCarousel
      data={data}
      items={moodsMoments.filter(({ thumbnailPath }) => thumbnailPath)}
      load={loadMoodsMoments}
      isRefresh={isRefresh}
      hasBoldTitle={hasBoldTitle}
      onShowAll={showAll}
      getKey={({ id }) => `moods-moments-${id}`}
      renderTile={(mood, width) => <MoodsMomentsCard data={mood} cardWidth={width} />}
      renderEnd={(width) => <MoreTile width={width} onPress={showAll} />}
    />
  );
}
