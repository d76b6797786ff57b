/*
 * Draws up to four works as a mosaic on one card and opens an art tour with the works it loaded.
 * The layout item decides where they come from: a random draw of market positions, or the start of
 * the list of all artworks. In random mode the offsets are drawn once, the first few are fetched
 * for the card, and the whole sequence is handed to the tour so that it can go on from there.
 * While loading, a shimmer holds the card's place; with no works, nothing is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openTour } from '@/actions/open-art-tour';
import { getAllArtworks } from '@/api/browsing';
import { getArworkByMarketOrder, isArtwork } from '@/api/content';
import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Shimmer } from '@/components/basics/shimmer';
import { Text } from '@/components/basics/text/text';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { Artwork } from '@/models/artwork';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { generateRandomNumbersArray } from '@/models/random-order';
import { LANGUAGE } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_CARD_WIDTH, ROOM_FOR_TAILS } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

import { useContent } from './use-content';

/** One more than the card shows, in case one fails to load or has no picture. */
const AMOUNT = 5;
/**
 * Four works at half the width and half the height fill the card as a grid of two by two.
 */
const SHOWN = 4;

interface Beginning {
  artworks: Artwork[];
  /** The offsets for the tour, starting with those of the works shown. */
  randomOffsets?: number[];
}

/**
 * Fetches the first AMOUNT offsets at the same time and pairs each answer with its offset. An
 * answer that isn't an artwork is dropped along with its offset, but a rejected request rejects
 * the whole draw.
 */
async function drawArtworks(offsets: number[]): Promise<Beginning> {
  const drawn = offsets.slice(0, AMOUNT);
  const answers = await Promise.all(drawn.map((offset) => getArworkByMarketOrder(offset)));
  // Promise.all keeps the order of its input, so answers[index] belongs to drawn[index]. If the
  // offsets start 7, 31, 4, 18, 22 and 31 brings no artwork, met is 7, 4, 18, 22.
  const met = drawn.filter((_, index) => isArtwork(answers[index]));
  // Both lists drop the same entries, so randomOffsets[i] is the offset of artworks[i] for the
  // works loaded. The offsets not yet fetched follow in their drawn order.
  return { artworks: answers.filter(isArtwork), randomOffsets: [...met, ...offsets.slice(AMOUNT)] };
}

/** Works of the market on one large card, which opens an art tour that starts with them. */
export function FeaturedArtworksCard({ data }: { data: DiscoverLayoutItem }) {
  const [styles] = useStyles(createStyles);
  const isRandom = data.artTourMode === 'random';
  // The initializer runs only on the first render, so later renders keep the same draw and the
  // offsets stay in step with the works fetched from them.
  const [offsets] = useState(() => generateRandomNumbersArray(50) ?? []);
  const { content, isLoading } = useContent<Beginning>(async () =>
    isRandom ? drawArtworks(offsets) : { artworks: (await getAllArtworks(AMOUNT, 0)) ?? [] },
  );
  // Covers both missing content and an empty list. After loading, the expression below is false,
  // which React renders as nothing.
  if (!content?.artworks.length) {
    return (
      isLoading && (
        <View style={styles.frame}>
          <Shimmer style={styles.card} />
        </View>
      )
    );
  }

  const title = data.title?.[LANGUAGE];
  const subtitle = data.subtitle?.[LANGUAGE];
  const { artworks, randomOffsets } = content;
  // Filtering comes before cutting, so the spare work can fill a gap: if the second of five has no
  // picture, the card shows the first, third, fourth and fifth.
  const pictured = artworks.filter(({ thumbnail_path }) => thumbnail_path).slice(0, SHOWN);
  // The tour receives all loaded works, including those without a picture. In market order the
  // randomOffsets key is left out altogether, and lazyLoadType tells the tour which of the two
  // sequences it is in.
  const open = () =>
    openTour({
      context: ART_TOUR_CONTEXTS.FEATURED_ARTWORKS,
      origin: ANALYTICS_ORIGINS.CARD_CTA,
      arts: artworks,
      title,
      lazyLoadType: isRandom ? 'random' : 'marketOrder',
      ...(randomOffsets && { randomOffsets }),
    });

  // With one or two pictures each takes the full height, so the lower half isn't left empty. With
  // three, two share the upper row and the last one widens to fill the lower.
  return (
    <View style={styles.frame}>
      <PressableOpacity
        aria-label={[title, subtitle].filter(Boolean).join(', ')}
        activeOpacity={0.8}
        onPress={open}
        style={styles.card}
      >
        {pictured.map(({ id, thumbnail_path, restricted }) => (
          <View key={id} style={[styles.work, pictured.length < 3 && styles.highWork]}>
            <Picture
              source={getArtworkImage(thumbnail_path)}
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
            <SensitiveContent
              source={getArtworkImage(thumbnail_path)}
              contentRestricted={restricted}
              previewOnly
            />
          </View>
        ))}
        <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)']} style={StyleSheet.absoluteFill} />
        <View style={styles.texts}>
          <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={3} adjustsFontSizeToFit style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
        {data.showEditorPickIcon && (
          <Picture source={require('@/assets/editors-pick.png')} contentFit="contain" style={styles.badge} />
        )}
      </PressableOpacity>
    </View>
  );
}

/**
 * Wrapping together with a basis of 50% puts two works in a row, and the hidden overflow clips the
 * pictures to the card's round corners.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    frame: { marginTop: 40, marginHorizontal: 20, alignItems: 'center' },
    card: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      width: '100%',
      maxWidth: MAX_CARD_WIDTH,
      height: 500,
      borderRadius: 12,
      overflow: 'hidden',
    },
    // The last of an odd number fills its row.
    work: { flexGrow: 1, flexBasis: '50%', height: '50%', backgroundColor: colors.imageBackground },
    highWork: { height: '100%' },
    texts: { position: 'absolute', left: 20, right: 20, bottom: 24, alignItems: 'center' },
    title: {
      ...ROOM_FOR_TAILS,
      fontFamily: FONTS.bold,
      fontSize: 48,
      lineHeight: 50,
      textAlign: 'center',
      color: colors.whiteText,
    },
    subtitle: {
      marginTop: 8,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'center',
      color: colors.whiteText,
    },
    badge: { position: 'absolute', top: 20, left: 20, width: 48, height: 41 },
  });
