/*
 * Draws one square picture with a labelled pill on it; a press anywhere on the square opens the
 * art tour. The picture's address comes from the section's record, while the store only decides
 * whether the section appears at all.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { openTour } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FOR_YOU_PADDING_WIDTH, MAX_CARD_WIDTH } from '@/theme/metrics';

/**
 * Needs nothing from the component, so it lives outside it and stays the same function across
 * renders.
 */
const open = () =>
  openTour({ context: ART_TOUR_CONTEXTS.ART_TOUR_CARD, origin: ANALYTICS_ORIGINS.ART_TOUR_CTA });

/** One picture that opens the art tour through the featured artcasts. */
export function ArtTourPicture({ data }: { data: DiscoverLayoutItem }) {
  const [styles] = useStyles(createStyles);
  // An empty list counts only once loading has finished. Before that it means "not known yet", and
  // the picture stays, so it doesn't have to pop in later. The selector gives a boolean, so other
  // changes to the artcasts don't render this section again.
  const hasNothingToShow = useAppSelector(
    ({ discover }) => discover.artcastsLoaded && !discover.artcasts.length,
  );
  // Has to stay below the hooks above, because React expects the same hooks in every render.
  if (hasNothingToShow) return null;
  return (
    <View style={styles.frame}>
      <PressableOpacity activeOpacity={0.8} onPress={open} style={styles.card}>
        <Picture source={data.imageURL} contentFit="cover" style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={['rgba(151, 151, 151, 0.3)', 'rgb(0, 0, 0)']}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.pill}>
          <Text style={styles.text}>{translate('buttons').artTour}</Text>
          <Icon name="arrow-right" size={24} color={styles.text.color} />
        </View>
      </PressableOpacity>
    </View>
  );
}

/**
 * The picture and the gradient fill the card absolutely and take no part in its layout, so the
 * flex rules place only the pill: centred, 40 above the lower edge. `overflow` cuts both layers to
 * the rounded corners.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    frame: { marginTop: 40, paddingHorizontal: FOR_YOU_PADDING_WIDTH, maxWidth: MAX_CARD_WIDTH },
    card: {
      aspectRatio: 1,
      alignItems: 'center',
      justifyContent: 'flex-end',
      paddingBottom: 40,
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: colors.imageBackground,
    },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 13,
      paddingHorizontal: 20,
      borderRadius: 30,
      backgroundColor: colors.accentColor,
    },
    text: { fontFamily: FONTS.bold, fontSize: 18, color: colors.whiteText },
  });
