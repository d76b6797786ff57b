/*
 * Loads recommended artcasts once the screen is mounted and shows them as a list that snaps from
 * card to card. The layout and themes are read from the store a single time and determine both the
 * request and the heading. Until artcasts arrive there is a loader, or a failure notice with a
 * retry if nothing was loaded. Snapping needs the measured heights of the heading and of a card,
 * so it begins after the first layout.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { ArtcastInfoCard } from '@/components/cards/artcast-info-card/artcast-info-card';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useCross } from '@/hooks/use-cross';
import { useWithNews } from '@/hooks/use-with-news';
import type { Channel } from '@/models/channel';
import type { ArtTheme } from '@/models/theme';
import { useParams } from '@/routes/use-params';
import { store } from '@/store/store';
import { LANGUAGE, translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, SCREEN_PADDING_BOTTOM_WITH_PLAYER, vs } from '@/theme/metrics';

import { loadRecommendedArtcasts } from './load-recommended-artcasts';

/**
 * Used both to draw the gap and to compute the snap offsets; if the two differed, the offsets
 * would drift further from the cards with each row.
 */
const SEPARATOR_HEIGHT = vs(20);
/**
 * Limits the themes that are requested and named. A list of this length also gets the dots at its
 * end: five followed themes give three names and '...', while two give just the two names.
 */
const THEMES = 3;

/** Scroll snapping for browsers, which ignore `snapToOffsets`. Only applies where a scroll ends near a card. */
const browserSnapping = {
  list: { scrollSnapType: 'y proximity' },
  card: { scrollSnapAlign: 'start' },
} as { list: ViewStyle; card: ViewStyle };

/**
 * Defined outside the screen so that it stays the same component type; one created during
 * rendering would be mounted anew each time.
 */
const Separator = () => <View style={{ height: SEPARATOR_HEIGHT }} />;

/** " Abstract, Nature, Light..." */
const listThemes = (themes: ArtTheme[]) =>
  ` ${themes.map(({ name }) => name).join(', ')}${themes.length === THEMES ? '...' : ''}`;

/** The artcasts recommended to the user, shown after the sign-up and from Home. */
export function ArtcastsRecommendation() {
  // Coming from the sign-up adds the followed themes to the request, and shows the note and 'skip'
  // instead of 'close' at the end.
  const { fromSignup = false } = useParams('ArtcastsRecommendation');
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const leave = useNavigation().goBack;
  useCross(leave);
  // Read once, so that following a theme from here doesn't change the list.
  const [{ layout, themes }] = useState(() => {
    // The initialiser runs once per mount, and `getState` doesn't subscribe. `layout` and `themes`
    // therefore keep their identity, `load` keeps its own, and the effect below doesn't load again
    // on later renders.
    const { layouts, myArea } = store.getState();
    return {
      layout: layouts.artcastsRecommendationLayout,
      themes: fromSignup ? myArea.subscribedThemes.slice(0, THEMES) : [],
    };
  });
  // Undefined both before the first answer and after a failed load; `hasFailed` tells the two
  // apart.
  const [loadedArtcasts, setArtcasts] = useState<Channel[]>();
  const artcasts = useWithNews(loadedArtcasts);
  const [hasFailed, setHasFailed] = useState(false);
  const [headingHeight, setHeadingHeight] = useState(0);
  // Keeps the first height that isn't 0 and takes it for all cards, so the offsets are right only
  // while the cards are equally high. While it is 0, snapping is off.
  const [cardHeight, setCardHeight] = useState(0);

  const load = useCallback(
    () =>
      loadRecommendedArtcasts(layout?.ids ?? [], themes).then((loaded) => {
        setArtcasts(loaded);
        // `loadRecommendedArtcasts` gives undefined rather than an empty list, so finding no
        // artcasts at all also counts as a failure.
        setHasFailed(!loaded);
      }),
    [layout, themes],
  );
  useEffect(() => void load(), [load]);
  const retry = () => {
    // Cleared before loading, so that the loader replaces the failure notice while the new request
    // runs.
    setHasFailed(false);
    void load();
  };

  const texts = translate('subtitles');
  const buttons = translate('buttons');
  // `listThemes` begins with a space, so it can be joined straight to the phrase before it.
  // Without themes, the layout's own subtitle is used, if it has one.
  const subtitle = themes.length ? texts.becauseYouLiked + listThemes(themes) : layout?.subtitle?.[LANGUAGE];
  // The distance from the top of one card to the next. With a heading of 100, cards of 300 and a
  // gap of 20, it is 320 and the list snaps at 0, 100, 420 and 740.
  const step = cardHeight + SEPARATOR_HEIGHT;

  // `snapToEnd` is off so that the list scrolls freely past the last card, where the footer would
  // otherwise be hard to stop at. A top inset of 0 is replaced by a padding of 10.
  return (
    <View style={[styles.screen, { paddingTop: top || 10 }]}>
      <View style={styles.header}>
        <Icon name="orvo-full-logo" size={vs(22)} color={colors.logo} />
        <PressableOpacity aria-label={buttons.close} hitSlop={10} onPress={leave} style={styles.cross}>
          <Icon name="x" size={vs(26)} color={colors.title} />
        </PressableOpacity>
      </View>
      {hasFailed && <ScreenLoadFailure onRetry={retry} isPartOfScreen />}
      {!artcasts && !hasFailed && <Loader />}
      {artcasts && (
        <FlatList
          data={artcasts}
          keyExtractor={({ id }) => `artcast-${id}`}
          renderItem={({ item }) => (
            <View style={browserSnapping.card}>
              <ArtcastInfoCard
                data={item}
                channels={artcasts}
                fromSignup={fromSignup}
                onCardLayout={({ nativeEvent }) =>
                  setCardHeight((held) => held || Math.round(nativeEvent.layout.height))
                }
              />
            </View>
          )}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={
            <View
              onLayout={({ nativeEvent }) => setHeadingHeight(nativeEvent.layout.height)}
              style={[styles.heading, browserSnapping.card]}
            >
              <ScreenTitle style={styles.title}>{layout?.title?.[LANGUAGE]}</ScreenTitle>
              {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
            </View>
          }
          ListFooterComponent={
            <View style={[styles.footer, { paddingBottom: bottom + SCREEN_PADDING_BOTTOM_WITH_PLAYER }]}>
              {fromSignup && <Text style={styles.note}>{texts.artcastsRecommendationSkip}</Text>}
              <PressableOpacity hitSlop={10} onPress={leave}>
                <Text style={[styles.leave, { color: accentColor }]}>
                  {fromSignup ? buttons.skipForNow : buttons.close}
                </Text>
              </PressableOpacity>
            </View>
          }
          snapToOffsets={
            cardHeight ? [0, ...artcasts.map((_, index) => headingHeight + index * step)] : undefined
          }
          snapToEnd={false}
          decelerationRate="fast"
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={browserSnapping.list}
          contentContainerStyle={styles.content}
        />
      )}
    </View>
  );
}

/**
 * The cross is positioned absolutely so that the logo stays in the middle of the header. `content`
 * has horizontal padding only: padding at its top would move the cards away from the snap offsets,
 * which count from the heading.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    header: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: vs(50) },
    cross: { position: 'absolute', right: hs(20) },
    content: { paddingHorizontal: hs(20) },
    heading: { alignItems: 'center', paddingVertical: vs(16) },
    title: { fontFamily: FONTS.bold, fontSize: vs(30), textAlign: 'center', color: colors.title },
    subtitle: {
      marginTop: vs(8),
      fontFamily: FONTS.book,
      fontSize: vs(16),
      lineHeight: vs(22),
      textAlign: 'center',
      color: colors.text,
    },
    footer: { alignItems: 'center', gap: vs(16), paddingTop: vs(24) },
    note: {
      maxWidth: 400,
      fontFamily: FONTS.book,
      fontSize: vs(14),
      textAlign: 'center',
      color: colors.text,
    },
    leave: { fontFamily: FONTS.bold, fontSize: vs(18) },
  });
