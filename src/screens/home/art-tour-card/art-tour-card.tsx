/*
 * Draws an artcast as a card that leafs through its works. `useStory` owns the position and the
 * timer; the arrows, the progress bar and the pictures all work from that one position. The card
 * only decides whether time may run, while the work on show starts the timer through `startTime`,
 * so a film can hold the story until it plays. Texts and controls lie above a pressable that fills
 * the card and opens the tour.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openArtTour, openRecommendationTour } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { MoreButton } from '@/components/menus/card-actions/more-button';
import { OnceOpened } from '@/components/menus/card-actions/once-opened';
import { ChPopup } from '@/components/menus/channel-popup/channel-popup';
import { useKeyboardStay } from '@/hooks/use-keyboard-stay';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Channel } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import { useReducedMotion } from '@/platform/reduced-motion';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';
import { getChannelImage } from '@/view-models/channel';

import { ArtcastDetails } from './artcast-details';
import {
  CARD_ASPECT_RATIO,
  CARD_RADIUS,
  CONTENT_MARGIN,
  PLAY_BUTTON_HEIGHT,
  POPUP_BUTTON_SIZE,
  WORDS_SHADOW,
} from './look';
import { ProgressBar } from './progress-bar';
import { StoryWorks } from './story-works';
import { useStory } from './use-story';

interface ArtTourCardProps {
  data: Channel;
  /**
   * The height follows from this by `CARD_ASPECT_RATIO`.
   */
  cardWidth: number;
  /** The card is on screen, and its screen is focused. */
  isArtcastViewable: boolean;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** All artcasts of the card's list, if they are recommendations. */
  channels?: Channel[];
}

/** An artcast as a story: shows its works in turn; a press opens the art tour at the current one. */
export function ArtTourCard({
  data,
  cardWidth,
  isArtcastViewable,
  context,
  channels = [],
}: ArtTourCardProps) {
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  // Includes the works inside sets, in their place: with Dawn, a set that holds Noon, and Dusk,
  // position 2 is Dusk.
  const artworks = getChannelAWs(data);
  // With reduced motion the story doesn't advance by itself, but the arrows and the progress bar
  // still move it.
  const isCalm = useReducedMotion();
  // The handlers sit on the outermost view, so keyboard focus on any control inside the card holds
  // the story, not just focus on the progress bar.
  const { isStaying, handlers } = useKeyboardStay();
  const { position, isTimeRunning, startTime, goTo } = useStory(
    artworks.length,
    isArtcastViewable && !isCalm && !isStaying,
  );
  // Undefined if the artcast has no works. The card then shows the channel's image and an empty
  // byline.
  const artwork = artworks.at(position);

  // Serves the long press, the menu button and the popup's own closing alike, so each call has to
  // stand for one real change.
  const togglePopup = () => setIsPopupOpen(!isPopupOpen);
  const open = () => {
    // The recommendation tour runs through the works of all `channels`, where `position` would
    // point at the wrong work; it gets the ids of the artcast and the work instead. The plain tour
    // covers this artcast alone, so the position is enough.
    if (context === APP_CONTEXTS.DISCOVER.DISCOVER_ARTCASTS_RECOMMENDATION) {
      openRecommendationTour(channels, data.id, ANALYTICS_ORIGINS.CHEF_RECOMMENDATION_CARD, artwork?.id);
    } else {
      openArtTour(data.id, ANALYTICS_ORIGINS.ARTCAST_BIG_CAROUSEL, position);
    }
  };

  // The step isn't limited here: from the first work, `goTo` gets -1, and from the last of three
  // it gets 3. Wrapping round is left to `useStory`.
  const arrow = (side: 'left' | 'right', label: string, step: number) => (
    <PressableOpacity
      aria-label={label}
      hitSlop={10}
      onPress={() => goTo(position + step)}
      style={[styles.arrow, { [side]: 0 }]}
    >
      <Icon name={`chevron-${side}`} size={vs(32)} color={BASE_COLORS.whiteText} style={styles.shadow} />
    </PressableOpacity>
  );

  return (
    <View {...handlers} style={[styles.card, { width: cardWidth }]}>
      <PressableOpacity
        aria-label={`${translate('buttons').artTour}: ${data.name}`}
        activeOpacity={0.8}
        onPress={open}
        onLongPress={togglePopup}
        style={StyleSheet.absoluteFill}
      >
        {artwork ? (
          <StoryWorks
            artworks={artworks}
            position={position}
            cardWidth={cardWidth}
            isViewable={isArtcastViewable}
            isTimeRunning={isTimeRunning}
            startTime={startTime}
          />
        ) : (
          <Picture source={getChannelImage(data)} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
        <LinearGradient colors={SHADE} locations={SHADE_LOCATIONS} style={StyleSheet.absoluteFill} />
      </PressableOpacity>
      {arrow('left', translate('controls').previousArtwork, -1)}
      {arrow('right', translate('controls').nextArtwork, 1)}

      <View style={styles.top}>
        <View style={styles.untouched}>
          <Text numberOfLines={1} style={styles.byline}>
            {artwork?.artist.display_name ? `${artwork.artist.display_name}, ` : null}
            <Text style={styles.title}>{artwork?.title}</Text>
          </Text>
        </View>
        <ProgressBar amount={artworks.length} currentIndex={position} cardWidth={cardWidth} onPress={goTo} />
        <View style={styles.untouched}>
          <Icon name="editorpick" size={vs(48)} color={BASE_COLORS.whiteText} style={styles.editorsPick} />
        </View>
      </View>
      <MoreButton name={data.name} size={POPUP_BUTTON_SIZE} onPress={togglePopup} style={styles.more} />
      <ArtcastDetails data={data} />

      <OnceOpened isOpen={isPopupOpen}>
        <ChPopup data={data} isOpen={isPopupOpen} onClose={togglePopup} context={context} />
      </OnceOpened>
    </View>
  );
}

/** Darker behind the text. */
const SHADE = [
  'rgba(25, 25, 25, 0.75)',
  'rgba(0, 0, 0, 0)',
  'rgba(0, 0, 0, 0)',
  'rgba(25, 25, 25, 1)',
] as const;
/**
 * Pairs with `SHADE` entry by entry, so both need the same length. The shade fades out over the
 * top fifth of the card, leaves the picture clear down to 65% of the height, and grows opaque
 * towards the bottom.
 */
const SHADE_LOCATIONS = [0, 0.2, 0.65, 1] as const;

/**
 * `overflow` clips works that are scaled up beyond the card, such as turned ones. `top` is
 * `box-none`, so the progress bar takes presses while the gaps around it let them through to the
 * card. The arrows end above the play button, so they don't take its presses.
 */
const styles = StyleSheet.create({
  card: {
    aspectRatio: CARD_ASPECT_RATIO,
    borderRadius: CARD_RADIUS,
    overflow: 'hidden',
    backgroundColor: BASE_COLORS.black,
  },
  arrow: {
    position: 'absolute',
    top: hs(60),
    bottom: PLAY_BUTTON_HEIGHT + vs(50),
    width: vs(50),
    alignItems: 'center',
    justifyContent: 'center',
  },
  shadow: WORDS_SHADOW,
  top: {
    position: 'absolute',
    top: vs(16),
    left: CONTENT_MARGIN,
    right: CONTENT_MARGIN,
    pointerEvents: 'box-none',
  },
  byline: {
    ...WORDS_SHADOW,
    marginRight: POPUP_BUTTON_SIZE,
    fontFamily: FONTS.medium,
    fontSize: vs(14),
    lineHeight: vs(18),
    color: BASE_COLORS.whiteText,
  },
  title: { fontFamily: FONTS.bookItalic },
  // The glyph has empty space at its side.
  editorsPick: { marginLeft: vs(-10) },
  // Android heeds this on views only, not on texts.
  untouched: { pointerEvents: 'none' },
  more: { top: vs(20), right: CONTENT_MARGIN - hs(8) },
});
