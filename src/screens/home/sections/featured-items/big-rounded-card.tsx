/*
 * Shows one channel as a large card with a film or picture, its texts, its tags and a button that
 * sends it to a screen. A tap on the picture opens the art tour, and a long press toggles the
 * actions menu. The button goes straight to the PlayOn screen if the record has all its works, and
 * otherwise leaves it to usePlayOn, whose busy state shows on the button. The component is
 * memoized, so a parent should pass an unchanged record by the same reference to spare a redraw.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openArtTour } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { usePlayOn } from '@/components/cards/channel-card/use-play-on';
import { Hashtags } from '@/components/controls/hashtags';
import { SubmitButton } from '@/components/controls/submit-button';
import { CardActions } from '@/components/menus/card-actions/card-actions';
import { useChannelView } from '@/hooks/use-channel-view';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Channel } from '@/models/channel';
import { holdsAllWorks } from '@/models/channel-artworks';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { ROOM_FOR_TAILS } from '@/theme/metrics';
import { getRelatedTags } from '@/view-models/channel';

import { CardPicture } from './card-picture';
import { CARD_ASPECT_RATIO } from './sizes';

interface BigRoundedCardProps {
  /**
   * May be a shortened record from a list, with only some of its works or none.
   */
  data: Channel;
  /**
   * The height follows from this width through CARD_ASPECT_RATIO.
   */
  cardWidth: number;
  /** The card is on screen. */
  isViewable: boolean;
  /**
   * While false, the picture can't be pressed to open the tour; the button that sends to a screen
   * keeps working.
   */
  artcastsLoaded: boolean;
}

/** A channel as a card that fills most of a phone's screen and plays its film while visible. */
export const BigRoundedCard = memo(function BigRoundedCard({
  data,
  cardWidth,
  isViewable,
  artcastsLoaded,
}: BigRoundedCardProps) {
  // createStyles and the shade constants are declared further down. That works because they are
  // read only on render, after the module has run to its end.
  const [styles] = useStyles(createStyles);
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  const { isBusy, playOn } = usePlayOn();

  const isArtcast = data.type === 'AC';
  // numberOfArtworks is just the fallback for the count below: a total_artworks of 12 shows 12
  // even if the record holds a single work, while a total of 0 or undefined gives way to it.
  const { name, curator, curatorType, numberOfArtworks } = useChannelView(data);
  const labels = translate('labels');
  // Joins only the parts that exist, so a channel without a curator type shows the bare name, with
  // no stray space. The same text ends the accessible name of the pressable picture.
  const credit = [curatorType, curator].filter(Boolean).join(' ');
  // Lists contain only the first few works, so the service's total comes first.
  const count = `${data.total_artworks || numberOfArtworks} ${labels.artworks}`;

  // The tour is opened by id alone; the channel's type changes nothing but the origin given to the
  // reports.
  const open = () =>
    openArtTour(
      data.id,
      isArtcast ? ANALYTICS_ORIGINS.ARTCAST_BIG_CAROUSEL : ANALYTICS_ORIGINS.CATALOG_BIG_CAROUSEL,
    );
  // Used both by the long press that opens the menu and by the menu itself, so one piece of state
  // governs the two.
  const togglePopup = () => setIsPopupOpen(!isPopupOpen);
  const sendToScreen = () => {
    // Also for catalogues.
    const context = PLAY_ON_MODAL_CONTEXTS.ARTCAST;
    // A record with one work and a total of 1 goes along as it is. With one work and a total of
    // 12, playOn gets the id and loads the full channel before it navigates; void marks that its
    // promise isn't awaited here.
    if (holdsAllWorks(data)) NavigationService.navigate('PlayOn', { context, data });
    else void playOn(data.id, { context });
  };

  // Later siblings lie above the picture. The column over it lets touches through its own area and
  // its texts take none, so a tap on the name still reaches the picture, while the tags and the
  // button receive their own presses.
  return (
    <View style={[styles.card, { width: cardWidth }]}>
      <PressableOpacity
        aria-label={[name, credit].filter(Boolean).join(', ')}
        activeOpacity={0.8}
        disabled={!artcastsLoaded}
        onPress={open}
        onLongPress={togglePopup}
        style={StyleSheet.absoluteFill}
      >
        <CardPicture data={data} isViewable={isViewable} />
        <LinearGradient colors={SHADE} locations={SHADE_LOCATIONS} style={StyleSheet.absoluteFill} />
      </PressableOpacity>
      <View style={styles.column}>
        <View style={styles.texts}>
          <Text style={styles.label}>{isArtcast ? labels.artcast : labels.catalog}</Text>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <Text style={styles.details} numberOfLines={2}>
            {[count, credit].filter(Boolean).join(' • ')}
          </Text>
        </View>
        <Hashtags
          tags={getRelatedTags(data)}
          style={styles.tags}
          contentContainerStyle={styles.tagsContent}
        />
        <SubmitButton
          title={translate('buttons').sendToScreen}
          icon="send-to-screen"
          iconSize={26}
          loading={isBusy}
          onPress={sendToScreen}
          style={styles.button}
          titleStyle={styles.buttonTitle}
        />
      </View>
      <View style={styles.editorsPick}>
        <Picture
          source={require('@/assets/editors-pick.png')}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <CardActions
        chInfo={data}
        isChannel
        context={APP_CONTEXTS.DISCOVER.DISCOVER_FEATURED_ITEMS}
        isOpen={isPopupOpen}
        togglePopup={togglePopup}
      />
    </View>
  );
});

/** Keeps the controls and the text readable on any picture. */
const SHADE = ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)'] as const;
/**
 * Each stop belongs to the colour at the same index. The shade fades out by 30% of the height,
 * stays clear until 45%, then darkens to 0.75 at 85% and keeps that to the bottom; at 65%, halfway
 * down the last fade, it is 0.375.
 */
const SHADE_LOCATIONS = [0, 0.3, 0.45, 0.85] as const;

/**
 * The card's hidden overflow clips the film, the picture and the shade to its round corners, and
 * its background shows until a picture covers it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      aspectRatio: CARD_ASPECT_RATIO,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: colors.skeleton,
    },
    column: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
    texts: { marginHorizontal: 20, marginBottom: 14, alignItems: 'flex-start', pointerEvents: 'none' },
    label: {
      marginBottom: 10,
      paddingHorizontal: 8,
      paddingVertical: 4,
      borderRadius: 3,
      overflow: 'hidden',
      fontFamily: FONTS.bold,
      fontSize: 10,
      letterSpacing: 0.5,
      textTransform: 'uppercase',
      color: colors.whiteText,
      backgroundColor: colors.blackBackground,
    },
    name: {
      ...ROOM_FOR_TAILS,
      fontFamily: FONTS.bold,
      fontSize: 28,
      lineHeight: 30,
      letterSpacing: -0.5,
      color: colors.whiteText,
    },
    details: {
      marginTop: 6,
      fontFamily: FONTS.book,
      fontSize: 14,
      lineHeight: 18,
      color: colors.whiteText,
    },
    tags: { marginBottom: 20 },
    tagsContent: { paddingHorizontal: 10 },
    button: { height: 52, marginHorizontal: 10, marginBottom: 10 },
    buttonTitle: { textTransform: 'none' },
    editorsPick: { position: 'absolute', top: 16, left: 20, width: 48, height: 41, pointerEvents: 'none' },
  });
