import { StyleSheet } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import type { Guide } from './guides';

const BLOG_CARD_ASPECT_RATIO = 1.5;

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

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      aspectRatio: BLOG_CARD_ASPECT_RATIO,
      overflow: 'hidden',
      borderRadius: 15,
      backgroundColor: colors.imageBackground,
    },
    picture: { flex: 1 },
  });
