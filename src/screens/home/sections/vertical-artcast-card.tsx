/*
 * Draws an artcast as a tall picture with its name, number of works and curator over a darkened
 * lower half. A press on the card opens the tour, while a separate button in the corner opens a
 * popup menu for the same artcast. The menu's state lives in the card, and the popup is wrapped so
 * that its mounting depends on that state.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openTour } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { MoreButton } from '@/components/menus/card-actions/more-button';
import { OnceOpened } from '@/components/menus/card-actions/once-opened';
import { ChPopup } from '@/components/menus/channel-popup/channel-popup';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { Channel } from '@/models/channel';
import { transformChannels } from '@/models/story-pages';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, ROOM_FOR_TAILS, vs } from '@/theme/metrics';
import { getChannelImage } from '@/view-models/channel';

/**
 * The ratio is width to height, so a card 198 wide is 300 high. The values are spread into the
 * card's own style below.
 */
export const VERTICAL_CARD = { aspectRatio: 0.66, borderRadius: 12 };

interface VerticalArtcastCardProps {
  data: Channel;
  cardWidth: number;
  /**
   * Comes from the parent and is passed on unchanged, so repeated presses use the same offsets
   * until the parent supplies others.
   */
  randomOffsets: number[];
}

/** A tall card that opens a full-screen tour: this artcast first, then random ones. */
export function VerticalArtcastCard({ data, cardWidth, randomOffsets }: VerticalArtcastCardProps) {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Serves both the button and the popup's onClose. It reads the state of the render it was made
  // in, so two calls before the next render set the same value instead of cancelling out.
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);
  const texts = translate('subtitles');

  // transformChannels takes a list, so the one artcast is wrapped in an array. The conversion runs
  // at the press, which keeps it out of rendering.
  const open = () =>
    openTour({
      forceFullscreen: true,
      context: ART_TOUR_CONTEXTS.RANDOM_FEATURED_ARTCASTS,
      arts: transformChannels([data]).arts,
      randomOffsets,
    });

  // The menu button is a sibling of the pressable area and comes after it, so it lies on top and
  // its press doesn't open the tour. An empty curated_by falls back to the creator's name as a
  // missing one does, because of the || operator; a missing number of works is shown as 0.
  return (
    <View style={[styles.card, { width: cardWidth }]}>
      <PressableOpacity
        aria-label={data.name}
        activeOpacity={0.8}
        onPress={open}
        style={StyleSheet.absoluteFill}
      >
        <Picture source={getChannelImage(data)} contentFit="cover" style={StyleSheet.absoluteFill} />
        <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)']} style={styles.shade} />
        <View style={styles.texts}>
          <Text numberOfLines={2} ellipsizeMode="middle" style={styles.name}>
            {data.name}
          </Text>
          <Text numberOfLines={1} style={styles.detail}>
            {data.total_artworks ?? 0} {texts.artworks}
          </Text>
          <Text numberOfLines={1} style={styles.detail}>
            {texts.by} {data.curated_by || data.creator.display_name}
          </Text>
        </View>
      </PressableOpacity>
      <MoreButton name={data.name} size={vs(24)} onPress={toggleMenu} style={styles.more} />
      <OnceOpened isOpen={isMenuOpen}>
        <ChPopup data={data} isOpen={isMenuOpen} onClose={toggleMenu} />
      </OnceOpened>
    </View>
  );
}

/**
 * The shade starts halfway down and darkens to 75% black at the bottom, which keeps the white text
 * readable on bright pictures. Hiding the overflow clips the picture and the shade to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { ...VERTICAL_CARD, overflow: 'hidden', backgroundColor: BASE_COLORS.black },
  shade: { position: 'absolute', left: 0, right: 0, top: '50%', bottom: 0 },
  texts: { position: 'absolute', left: hs(10), right: hs(10), bottom: vs(10) },
  name: {
    ...ROOM_FOR_TAILS,
    fontFamily: FONTS.bold,
    fontSize: vs(22),
    lineHeight: vs(24),
    color: BASE_COLORS.whiteText,
  },
  detail: { marginTop: vs(4), fontFamily: FONTS.book, fontSize: vs(12), color: BASE_COLORS.whiteText },
  more: { top: vs(10), right: hs(4) },
});
