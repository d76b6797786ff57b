/*
 * Draws one guide as a pressable picture whose width the caller sets and whose height follows from
 * it. The shape is exported, so that a placeholder can take up the same room.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import type { Guide } from './guides';

/**
 * The height comes from the width: a card 360 wide is 240 high.
 */
export const SLIDE = { aspectRatio: 1.5, borderRadius: 15 };

interface CarouselSlideProps {
  data: Guide;
  /** Announced for a guide without a title. */
  label: string;
  cardWidth: number;
  onPress: () => void;
}

/** A guide's card. */
export function CarouselSlide({ data, label, cardWidth, onPress }: CarouselSlideProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity
      aria-label={data.title ?? label}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, { width: cardWidth }]}
    >
      <Picture source={data.newThumbnailURL} contentFit="cover" style={styles.picture} />
    </PressableOpacity>
  );
}

/**
 * The picture has square corners of its own; `overflow` clips it to the card's rounded ones.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      ...SLIDE,
      overflow: 'hidden',
      backgroundColor: colors.imageBackground,
    },
    picture: { flex: 1 },
  });
