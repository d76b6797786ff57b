/*
 * Lays out one full page of a tour: the work over its blurred background, with its words, actions,
 * header, notice and play bar. The size of the page and the mode select an arrangement, and the
 * same media and text elements are restyled for it instead of being replaced. Taps on the work or
 * its words go through `useTaps` to `onSwitchMode`, so the parent owns the mode. `useIsBare` hides
 * the controls after a while in landscape, and `useWorkVisit` reports the view and the seconds
 * played to the shared session.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { ScrollView as GestureScrollView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Shade } from '@/components/basics/shade';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { useKeyboardStay } from '@/hooks/use-keyboard-stay';
import type { TourWork } from '@/models/art-tour-params';
import { useScreenReader } from '@/platform/screen-reader';
import { BASE_COLORS } from '@/theme/colors';
import { ART_TOUR_BAR_HEIGHT, hs, vs } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

import { Fading } from './fading';
import { arrange, BUTTON_SIZE, HEADER_HEIGHT, NOTICE_GAP, NOTICE_ROOM, ratioOf, SIDE } from './layout';
import { PlayBar } from './play-bar';
import { TourActions } from './tour-actions';
import { TourHeader } from './tour-header';
import { TourMedia } from './tour-media';
import { TourNotice, useNotice } from './tour-notice';
import type { PageSize } from '@/components/lists/pager/pager';
import { ArtistBlock, Description } from './tour-words';
import { useWorkVisit, type TourSession } from './use-tour-visits';
import { WorkBackground } from './work-background';
import { WorkTags } from './work-tags';

/** In milliseconds: in landscape, the controls over a work that fills the page hide after this. */
const BARE_AFTER = 2000;
/**
 * Also the delay before a single tap takes effect, as a second tap may still follow.
 */
const DOUBLE_TAP = 200;

/** On Android the tour would take every swipe on a long text and turn the page. */
const Words = Platform.OS === 'android' ? GestureScrollView : ScrollView;

/**
 * The parent holds the mode and the position in the tour; the page reports wishes to change the
 * mode through `onSwitchMode`.
 */
interface WorkPageProps {
  work: TourWork;
  index: number;
  /**
   * Neighbours are rendered too. This starts and ends the counted visit, and a page without it
   * keeps its controls visible.
   */
  isCurrent: boolean;
  /**
   * Separate from `isCurrent`: the description and the guide are active when both are true.
   */
  isInFocus: boolean;
  /**
   * The whole page, including the room that the play bar takes in portrait.
   */
  size: PageSize;
  isFill: boolean;
  onSwitchMode: () => void;
  tag?: string;
  title?: string;
  /** For the analytics of the view. */
  origin?: string;
  /**
   * One object for all pages of a tour, as it must know when the last work's visit has ended.
   */
  session: TourSession;
}

/** Calls `onSwitch` once for a single and for a double tap: after a delay, or at the second tap. */
function useTaps(onSwitch: () => void) {
  // Holds the waiting tap. A ref survives a render between two taps, and undefined means that no
  // tap is waiting.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    // With taps at 0 and 150 ms, the second one switches at once and cancels the timer, so there
    // is one switch. With taps at 0 and 300 ms, each is a single tap, and the switches come at 200
    // and 500 ms.
    const isSecond = timer.current !== undefined;
    clearTimeout(timer.current);
    timer.current = undefined;
    if (isSecond) return onSwitch();
    timer.current = setTimeout(() => {
      // Without this, the next tap would count as a second one, however late it came.
      timer.current = undefined;
      onSwitch();
    }, DOUBLE_TAP);
  };
}

/** Whether the controls are hidden. They stay for screen readers and while one of them has the keyboard focus. */
function useIsBare(isAlone: boolean) {
  const [isBare, setIsBare] = useState(false);
  const screenReader = useScreenReader();
  const { isStaying, handlers } = useKeyboardStay();
  // Keyboard focus on a control ends the waiting, and a new full wait starts once it is gone.
  const isWaiting = isAlone && !isStaying;
  useEffect(() => {
    if (!isWaiting) return;
    // The screen reader is asked when the time is up, not when the wait begins, so one that was
    // turned on in between still keeps the controls.
    const timer = setTimeout(() => setIsBare(!screenReader.current), BARE_AFTER);
    // Runs as soon as the page is left, turned to portrait or switched to the other mode, or a
    // control gets the focus: the controls come back at once, and a pending timer can't hide them
    // later.
    return () => {
      clearTimeout(timer);
      setIsBare(false);
    };
  }, [isWaiting, screenReader]);
  return { isBare, handlers };
}

export function WorkPage({
  work,
  index,
  isCurrent,
  isInFocus,
  size,
  isFill,
  onSwitchMode,
  tag,
  title,
  origin,
  session,
}: WorkPageProps) {
  const insets = useSafeAreaInsets();
  // A square page counts as portrait.
  const isLandscape = size.width > size.height;
  const { isBare, handlers } = useIsBare(isCurrent && isLandscape && isFill);
  // The media needs to know this as well as the overlay, which is rendered further down.
  const isCovered = useIsSensitive(work.restricted);
  const onPlayed = useWorkVisit({ work, index, isCurrent, origin, session });
  const tap = useTaps(onSwitchMode);
  // For touches only: hidden from keyboards and screen readers.
  const tappable = { role: 'none', activeOpacity: 1, onPress: tap } as const;
  const notice = useNotice(work);
  // Measured after layout, to make the words below a work as wide as the work: a height of 300 and
  // a ratio of 1.5 give 450, within the style's limits. It is 0 on the first render, when
  // `minWidth` sets the width.
  const [mediaHeight, setMediaHeight] = useState(0);

  // Landscape has no play bar, so the work gets the full height there. In portrait, a page of 800
  // with a bar of 60 and an inset of 34 would leave 706.
  const bottomBar = isLandscape ? 0 : ART_TOUR_BAR_HEIGHT + insets.bottom;
  const place = { width: size.width, height: size.height - bottomBar };
  // When the work doesn't fill the page, the content starts below this height, since the header is
  // positioned over the container and takes no room itself.
  const header = insets.top + HEADER_HEIGHT;
  // In the upright arrangement the media gets a 16:9 box across the full width; in the others it
  // takes the free space.
  const arrangement = arrange(isFill, isLandscape);
  const isBeside = arrangement === 'beside';
  const isBelow = arrangement === 'below';
  // Margins for the two arrangements that keep clear of the screen's edges. With the words below,
  // the right margin also spares the column of action buttons; a notice adds its room at the
  // bottom.
  const sides = {
    marginLeft: insets.left + SIDE,
    marginRight: insets.right + (isBelow ? 2 * SIDE + BUTTON_SIZE : SIDE),
    marginBottom: insets.bottom + (notice ? NOTICE_ROOM : 0) + vs(10),
  };
  // Made once and placed in one of two spots: after the words, or in the overlay when the work
  // fills the page.
  const tags = !isLandscape && <WorkTags work={work} isAboveNotice={Boolean(notice)} />;

  // The order of the children is also the order of drawing: the header and the notice come after
  // the sensitive content cover and so stay above it, while the words and actions lie before it.
  // In fill mode the words are hidden by style but stay mounted, and the overlay shows an
  // `ArtistBlock` of its own.
  return (
    <View {...handlers} style={styles.page}>
      <View style={[styles.container, place, !isLandscape && styles.rounded]}>
        <WorkBackground work={work} place={place} />
        {/* At the same position of the tree in every arrangement: a remount would restart the film and
            the guide. */}
        <View
          style={[
            styles.fill,
            !isFill && { marginTop: header },
            (isBeside || isBelow) && sides,
            isBeside && styles.row,
          ]}
        >
          <View
            onLayout={({ nativeEvent }) => setMediaHeight(nativeEvent.layout.height)}
            style={arrangement === 'upright' ? styles.film : styles.fill}
          >
            <PressableOpacity {...tappable} style={styles.fill}>
              <TourMedia
                {...{ work, isCurrent, isInFocus, isCovered, isFill, place, onSwitchMode, onPlayed }}
              />
            </PressableOpacity>
          </View>
          <Words
            {...{ dataSet: { scrolls: '' } }}
            keyboardShouldPersistTaps="handled"
            style={[
              isBelow
                ? [
                    styles.below,
                    { width: mediaHeight * ratioOf(work), maxHeight: (size.height - header) / 3 },
                  ]
                : styles.fill,
              isFill && styles.hidden,
            ]}
            contentContainerStyle={styles.scrolled}
            // At its end, swipes turn the page.
            bounces={false}
            showsVerticalScrollIndicator={false}
          >
            <PressableOpacity {...tappable} style={[styles.words, isBelow && styles.wordsBelow]}>
              <ArtistBlock work={work} />
              <Description work={work} isActive={isCurrent && isInFocus} />
            </PressableOpacity>
          </Words>
          {!isFill && tags}
        </View>
        {isFill && (
          <Fading
            isGone={isBare}
            style={[
              styles.info,
              { paddingLeft: insets.left },
              isLandscape && { paddingBottom: insets.bottom + (notice ? NOTICE_ROOM : 0) },
            ]}
          >
            <Shade colors={['transparent', 'rgba(0, 0, 0, 0.65)']} style={styles.shade} />
            <PressableOpacity {...tappable} style={styles.infoWords}>
              <ArtistBlock work={work} />
            </PressableOpacity>
            {tags}
          </Fading>
        )}
        <View
          style={[
            styles.actions,
            { right: insets.right + SIDE, bottom: isLandscape ? insets.bottom + vs(10) : vs(14) },
          ]}
        >
          <TourActions work={work} isBare={isBare} isLandscape={isLandscape} />
        </View>
        <SensitiveContent source={formatArtwork(work).image} contentRestricted={work.restricted} />
        {isFill && (
          <Fading isGone={isBare} style={styles.topShade}>
            <LinearGradient colors={['rgba(0, 0, 0, 0.55)', 'transparent']} style={styles.fill} />
          </Fading>
        )}
        <View style={styles.header}>
          <TourHeader work={work} tag={tag} title={title} isBare={isBare} />
        </View>
        {notice && (
          <Fading
            isGone={isBare}
            style={[
              styles.notice,
              {
                left: insets.left + hs(10),
                right: insets.right + BUTTON_SIZE + SIDE + hs(10),
                bottom: isLandscape ? insets.bottom : NOTICE_GAP,
              },
            ]}
          >
            <TourNotice text={notice} />
          </Fading>
        )}
      </View>
      {!isLandscape && <PlayBar work={work} />}
    </View>
  );
}

/**
 * `topShade` lets touches through to the work beneath it. `infoWords` leaves room on the right for
 * the action buttons, which are positioned over the same corner. `scrolled` and `words` both grow,
 * so that short texts still fill the scroll area and the empty part can be tapped. `below` doesn't
 * grow, which leaves the remaining height to the work.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BASE_COLORS.black },
  container: { overflow: 'hidden' },
  rounded: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  fill: { flex: 1 },
  hidden: { display: 'none' },
  topShade: { position: 'absolute', top: 0, left: 0, right: 0, height: vs(130), pointerEvents: 'none' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  film: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 20 },
  below: { flexGrow: 0, alignSelf: 'center', minWidth: hs(500), maxWidth: '100%' },
  scrolled: { flexGrow: 1 },
  words: {
    flexGrow: 1,
    gap: vs(20),
    paddingTop: vs(24),
    paddingBottom: vs(24),
    paddingLeft: SIDE,
    paddingRight: hs(90),
  },
  wordsBelow: { gap: vs(10), paddingTop: vs(12), paddingBottom: 0, paddingLeft: 0, paddingRight: 0 },
  info: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  // Keeps white text readable on white works.
  shade: { position: 'absolute', top: -vs(60), left: 0, right: 0, bottom: 0 },
  infoWords: { paddingLeft: SIDE, paddingRight: 3 * SIDE + BUTTON_SIZE, paddingBottom: vs(12) },
  actions: { position: 'absolute' },
  notice: { position: 'absolute' },
});
