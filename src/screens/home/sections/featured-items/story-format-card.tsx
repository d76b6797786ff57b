/*
 * Shows a channel's cover images as a square tile that opens an art tour of that channel, with the
 * stories origin passed along for analytics.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { openArtTour } from '@/actions/open-art-tour';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { CoverMosaic } from '@/components/cards/channel-card/cover-mosaic';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import type { Channel } from '@/models/channel';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getCoverImages } from '@/view-models/channel';

import { STORY_SIZE } from './sizes';

/**
 * With memo these props are compared shallowly, so a parent's render redraws a tile only if the
 * channel is a new object or the flag has changed. A channel mutated in place would not show its
 * changes.
 */
interface StoryFormatCardProps {
  data: Channel;
  artcastsLoaded: boolean;
}

/** A channel as a small tile of its covers. */
export const StoryFormatCard = memo(function StoryFormatCard({ data, artcastsLoaded }: StoryFormatCardProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity
      aria-label={data.name}
      activeOpacity={0.8}
      disabled={!artcastsLoaded}
      onPress={() => openArtTour(data.id, ANALYTICS_ORIGINS.STORIES)}
      style={styles.tile}
    >
      <CoverMosaic images={getCoverImages(data.cover, data.cover_extra)} />
    </PressableOpacity>
  );
});

/**
 * Hiding the overflow clips the mosaic to the rounded corners; the skeleton colour shows wherever
 * the mosaic paints nothing.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tile: {
      width: STORY_SIZE,
      height: STORY_SIZE,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: colors.skeleton,
    },
  });
