/*
 * Draws a channel as a large card in two designs, which `isCarouselDesign` selects together with
 * the tour that a press opens. The picture at the back is one large button; the column above it
 * lets touches through, except on the tags, the strip of works and the play button. A press on the
 * picture or on a work goes through `open`, and the play button goes to `usePlayOn`. A long press
 * and the menu button share one open state for the popup. During sign-up the tour and the menu are
 * off.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { openArtTour, openArtTourWithTag, openRecommendationTour } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { usePlayOn } from '@/components/cards/channel-card/use-play-on';
import { Hashtags } from '@/components/controls/hashtags';
import { SubmitButton } from '@/components/controls/submit-button';
import { MoreButton } from '@/components/menus/card-actions/more-button';
import { OnceOpened } from '@/components/menus/card-actions/once-opened';
import { ChPopup } from '@/components/menus/channel-popup/channel-popup';
import { useNamePreset } from '@/hooks/use-channel-view';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, MAX_ARTCAST_INFO_CARD_WIDTH, ROOM_FOR_TAILS, vs } from '@/theme/metrics';
import { getChannelImage, getChannelName, getRelatedTags } from '@/view-models/channel';

import { ArtworkStrip } from './artwork-strip';
import { INFO_CARD_RADIUS } from './skeleton-artcast-info-card';

/**
 * Goes along with both kinds of tour and with playing, but not with opening a tag.
 */
const origin = ANALYTICS_ORIGINS.CHEF_RECOMMENDATION_CARD;

/**
 * At sign-up the recommendations lie above the tabs, which hold the art tour. Opens them inside the tabs first, so
 * that the tour's back button leads to them.
 */
function openTagAsNewcomer(tag: string) {
  NavigationService.navigate('ArtcastsRecommendation', { fromSignup: true });
  openArtTourWithTag(tag);
}

interface ArtcastInfoCardProps {
  data: Channel;
  /** The list that the card is in; the art tour goes through all of it. */
  channels: Channel[];
  /** During sign-up only playing the artcast and opening a tag work. */
  fromSignup?: boolean;
  /** Less text, more of the picture; the tour goes through the featured artcasts. */
  isCarouselDesign?: boolean;
  /**
   * Matters in the carousel design only, where it fills the line about limited time. The other
   * cards keep that line's empty space, so names stand at the same height.
   */
  isFirstItem?: boolean;
  /** The card is in the viewport. */
  isViewable?: boolean;
  /** Milliseconds between the works. */
  autoScrollInterval?: number;
  /** Without it the card fills its parent, up to a maximum width. */
  cardWidth?: number;
  /**
   * Comes last in the style list, so it overrides the card's own styles and its width.
   */
  containerStyles?: StyleProp<ViewStyle>;
  onCardLayout?: (event: LayoutChangeEvent) => void;
}

/** An artcast as a large card, with its description, its works and a button to play it on a display. */
export function ArtcastInfoCard({
  data,
  channels,
  fromSignup = false,
  isCarouselDesign = false,
  isFirstItem = false,
  isViewable = false,
  autoScrollInterval = 5000,
  cardWidth,
  containerStyles,
  onCardLayout,
}: ArtcastInfoCardProps) {
  // Changed by a long press on the picture, by the menu button and by the popup when it closes.
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { isBusy, playOn } = usePlayOn();
  // `useNamePreset` is a hook although it stands among the arguments, so this line must run on
  // every render, before any early return.
  const name = getChannelName(data.name, useNamePreset(data));
  // Possibly fewer works than the artcast has: the strip shows these, while the counter also looks
  // at the total.
  const artworks = getChannelAWs(data);
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);

  // The picture calls this without arguments, so the tour gets no particular work to start from;
  // the strip passes the pressed work and its place. The carousel tour takes the place and the
  // recommendation tour the id: a press on the third work hands over index 2 in the one case and
  // that work's id in the other.
  const open = (artwork?: Artwork, index?: number) => {
    if (isCarouselDesign) openArtTour(data.id, origin, index);
    else openRecommendationTour(channels, data.id, origin, artwork?.id);
  };

  // Built once, as its place depends on the design: above the strip in the carousel, below it
  // otherwise.
  const counter = <Counter data={data} held={artworks.length} />;
  // The picture's button is a sibling beneath the column, not its parent, so the tags, works and
  // play button aren't nested in another button. This relies on `box-none` for the column and
  // `none` for its plain texts; a text that took touches would leave a dead spot over the picture.
  // Without a `cardWidth`, or with 0, the flexible width applies.
  return (
    <View
      onLayout={onCardLayout}
      style={[styles.card, cardWidth ? { width: cardWidth } : styles.flexible, containerStyles]}
    >
      <PressableOpacity
        aria-label={`${translate('buttons').artTour}: ${name}`}
        activeOpacity={0.8}
        disabled={fromSignup}
        onPress={() => open()}
        onLongPress={toggleMenu}
        style={StyleSheet.absoluteFill}
      >
        <Picture source={getChannelImage(data)} contentFit="cover" style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={SHADE}
          locations={isCarouselDesign ? [0, 0.7, 1] : [0, 0.3, 1]}
          style={StyleSheet.absoluteFill}
        />
      </PressableOpacity>

      <View style={styles.column}>
        {isCarouselDesign && (
          <View style={styles.limited}>
            {isFirstItem && (
              <>
                <Icon name="clock" size={vs(16)} color={BASE_COLORS.whiteText} />
                <Text style={styles.detail}>{translate('placeholders').limitedTime}</Text>
              </>
            )}
          </View>
        )}
        <View style={styles.nameArea}>
          <Text role="heading" numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
        {isCarouselDesign ? (
          counter
        ) : (
          <>
            <View style={styles.tags}>
              <Hashtags
                tags={getRelatedTags(data)}
                onPress={fromSignup ? openTagAsNewcomer : undefined}
                contentContainerStyle={styles.tagsContent}
              />
            </View>
            <View style={styles.untouched}>
              <Text numberOfLines={3} style={styles.description}>
                {data.description}
              </Text>
            </View>
          </>
        )}
        <ArtworkStrip
          artworks={artworks}
          isViewable={isViewable}
          autoScrollInterval={autoScrollInterval}
          isStill={fromSignup}
          onPress={open}
        />
        {isCarouselDesign ? <View style={styles.gap} /> : counter}
        <SubmitButton
          title={translate('buttons').sendToScreen}
          icon="send-to-screen"
          loading={isBusy}
          onPress={() => playOn(data.id, { context: PLAY_ON_MODAL_CONTEXTS.ARTCAST, origin })}
          style={styles.button}
          titleStyle={styles.buttonTitle}
        />
      </View>

      {!fromSignup && (
        <>
          <MoreButton name={name} onPress={toggleMenu} style={styles.more} />
          <OnceOpened isOpen={isMenuOpen}>
            <ChPopup data={data} isOpen={isMenuOpen} onClose={toggleMenu} />
          </OnceOpened>
        </>
      )}
    </View>
  );
}

/** List responses hold only a few works of each artcast, hence `total_artworks`. */
function Counter({ data, held }: { data: Channel; held: number }) {
  const texts = translate('subtitles');
  // With 3 works held and a total of 40 this gives 40; without a total it gives 3. The larger one
  // wins, so the number is never below what the strip shows.
  const count = Math.max(held, data.total_artworks ?? 0);
  // An empty `curated_by` also falls back to the creator. If that name is empty too, the part
  // after the number is left out.
  const curator = data.curated_by || data.creator.display_name;
  return (
    <View style={styles.untouched}>
      <Text numberOfLines={1} style={[styles.detail, styles.counter]}>
        {`${count} ${count === 1 ? texts.artwork : texts.artworks}`}
        {curator && ` • ${texts.by} ${curator}`}
      </Text>
    </View>
  );
}

/**
 * Three colours, so each `locations` list above needs three entries. The middle one is reached at
 * 0.3 where tags and description need a dark ground, and at 0.7 in the carousel design, which
 * leaves more of the picture clear.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(25, 25, 25, 0.7)', 'rgba(25, 25, 25, 0.98)'] as const;

/**
 * In the design with a description the heights add up to `INFO_CARD_HEIGHT`: name 72, margin above
 * the tags 12, description 54 + 24, strip 120, counter 18 + 24 and button 52 make the 376 there;
 * the tags' height and the column's padding are added separately. Whoever changes one of these
 * must change that sum too.
 */
const styles = StyleSheet.create({
  card: { borderRadius: INFO_CARD_RADIUS, overflow: 'hidden', backgroundColor: BASE_COLORS.black },
  flexible: { width: '100%', maxWidth: MAX_ARTCAST_INFO_CARD_WIDTH, alignSelf: 'center' },
  column: { paddingVertical: hs(20), pointerEvents: 'box-none' },
  limited: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: vs(20),
    marginBottom: vs(140),
    paddingHorizontal: hs(20),
    pointerEvents: 'none',
  },
  nameArea: {
    justifyContent: 'flex-end',
    minHeight: vs(72),
    paddingLeft: hs(20),
    // Room for the menu button.
    paddingRight: hs(50),
    pointerEvents: 'none',
  },
  name: {
    ...ROOM_FOR_TAILS,
    fontFamily: FONTS.bold,
    fontSize: vs(30),
    lineHeight: vs(32),
    color: BASE_COLORS.whiteText,
  },
  // Fixed heights, so that all cards of a list are equally high. The tags don't shrink on small screens.
  tags: { height: Math.max(28, vs(28)), marginTop: vs(12), pointerEvents: 'box-none' },
  tagsContent: { paddingHorizontal: hs(20) },
  description: {
    height: vs(54),
    marginVertical: vs(12),
    paddingHorizontal: hs(20),
    fontFamily: FONTS.book,
    fontSize: vs(14),
    lineHeight: vs(18),
    color: BASE_COLORS.whiteText,
  },
  detail: {
    fontFamily: FONTS.medium,
    fontSize: vs(14),
    lineHeight: vs(18),
    color: BASE_COLORS.whiteText,
  },
  counter: { marginVertical: vs(12), paddingHorizontal: hs(20) },
  // Android heeds this on views only, not on texts.
  untouched: { pointerEvents: 'none' },
  gap: { height: vs(16) },
  button: { height: vs(52), marginHorizontal: hs(20) },
  buttonTitle: { textTransform: 'none' },
  more: { top: vs(16), right: hs(12) },
});
