/*
 * Shows one work as a card with its picture, state marks, artist and title, and lets the user
 * play, show or hide it. Whether the work is playing comes from the store; what is open on the
 * card, the overlay or the info popup, is a single local state, so the two can't be open together.
 * The card defines play, toggleShown and close once and passes them to WorkOverlay and InfoPopup,
 * which keep no copy of that state. Requests to the player go through playWork and showOrHideWork
 * without being awaited, so the card's look changes only when the work or the status does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { useDidUpdate } from '@/hooks/use-did-update';
import type { PlaylistArtwork } from '@/models/display';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { InfoPopup } from '../info-popup/info-popup';
import { isWorkPlaying, selectPreview, type QueuePlace } from '../playing';
import { startFlight } from '../start-flight';
import { WorkPicture } from '../work-picture';
import { playWork, showOrHideWork } from './ask-player';
import { WorkOverlay } from './work-overlay';

/**
 * Part of the card's width: a card 180 wide has a picture of 180 - 2 * 10 = 160, which is also the
 * width the overlay starts from.
 */
const SIDE_PADDING = 10;
/**
 * Width divided by height: a frame 160 wide is 100 high.
 */
const RATIO = 1.6;

interface WorkCardProps extends QueuePlace {
  work: PlaylistArtwork;
  /**
   * Width of the whole column, side padding included.
   */
  width: number;
}

/** A work in the list of an older player; a press plays it there. */
export function WorkCard({ work, parentID, setID, width }: WorkCardProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const place = { parentID, setID };
  // The selector returns a boolean, so a status change renders the card again only if this work
  // starts or stops playing.
  const isPlaying = useAppSelector((state) =>
    isWorkPlaying(state.remote.status.current_status, selectPreview(state) !== null, work, place),
  );
  // Measured by startFlight, so the picture's flight starts from the frame and not from the whole
  // card with its texts.
  const frame = useRef<View>(null);
  // Cards are recycled: another work must start closed.
  const id = `${parentID} ${setID} ${work.original_id}`;
  // The id is stored with the open part and compared while rendering. If "5 2 17" was opened and
  // the card now shows "5 2 18", part is undefined in that same render, with no effect needed to
  // reset it.
  const [opened, setOpened] = useState<{ id: string; part: 'overlay' | 'info' }>();
  const part = opened?.id === id ? opened.part : undefined;
  const isOpen = part === 'overlay';
  const close = () => setOpened(undefined);
  // Missing flags count as false: without loaded the card shows the loader and can't be pressed,
  // without scheduled it shows the crossed-out clock.
  const { name, artist, thumb, checked = false, loaded = false, scheduled = false, fromDiscover } = work;
  const texts = translate('screens.remote');

  // The overlay is placed by numbers derived from the width, so a new width, such as after turning
  // the device, closes whatever is open.
  useDidUpdate(close, [width]);

  // Serves the card, the overlay and the popup. The popup is closed first, while an open overlay
  // stays and loses its play button once the work is playing.
  const play = () => {
    if (part === 'info') close();
    startFlight(frame.current, thumb);
    void playWork(work, place);
  };
  // Takes the state before the press and asks for the opposite: wasShown true sends false, which
  // hides the work.
  const toggleShown = (wasShown: boolean) => void showOrHideWork(work, place, !wasShown);
  const toggleOverlay = () => (isOpen ? close() : setOpened({ id, part: 'overlay' }));
  const moreText = `${translate('controls').more}: ${name}`;

  // An open card is lifted above its neighbours because the overlay grows 13 to each side while
  // the card has only 10 of padding, so it covers 3 of the next card. The badge, clock and overlay
  // are siblings of the touchable picture, whose hidden overflow would otherwise cut them off.
  return (
    <View style={[styles.card, { width }, isOpen && styles.front]}>
      <View ref={frame} style={styles.frame}>
        <RemoteLockTouchable
          content
          aria-label={`${name}, ${artist ?? ''}`}
          aria-current={isPlaying}
          disabled={!loaded}
          activeOpacity={0.8}
          onPress={play}
          style={[styles.picture, isPlaying && styles.playing]}
        >
          <WorkPicture thumb={thumb} style={StyleSheet.absoluteFill} />
          <Animated.View style={[styles.veil, motion.fade, { opacity: checked ? 0 : 1 }]} />
          {isPlaying && (
            <LinearGradient
              colors={['#FFFFFF', colors.opacityWhiteBackground]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.strip}
            >
              <Icon name="play" size={14} color={accentColor} />
              <Text numberOfLines={1} style={styles.stripText}>
                {texts.nowDisplaying}
              </Text>
            </LinearGradient>
          )}
          {!loaded && (
            <View style={styles.loading}>
              <Loader size={90} />
            </View>
          )}
        </RemoteLockTouchable>
        {loaded && (
          <PressableOpacity
            aria-label={moreText}
            aria-expanded={isOpen}
            hitSlop={10}
            onPress={toggleOverlay}
            style={styles.more}
          >
            <Icon name="more-horizontal" size={30} color={colors.whiteText} style={styles.moreIcon} />
          </PressableOpacity>
        )}
        {!fromDiscover && (
          // Invisible if the player shows the work; a press there then opens the menu, like the dots.
          <Animated.View style={[styles.badge, motion.fade, { opacity: checked ? 0 : 1 }]}>
            <RemoteLockTouchable
              content
              aria-label={checked ? moreText : `${texts.show}: ${name}`}
              aria-hidden={checked && loaded}
              tabIndex={checked && loaded ? -1 : 0}
              hitSlop={6}
              state={checked}
              onPress={(wasShown) => (wasShown ? toggleOverlay() : toggleShown(wasShown))}
              style={styles.badgeFace}
            >
              <Icon name="eye-off" size={22} color={colors.icon} />
            </RemoteLockTouchable>
          </Animated.View>
        )}
        {!scheduled && (
          <View style={styles.clock}>
            <Icon name="clock-1-off" size={26} color={accentColor} />
          </View>
        )}
        <WorkOverlay
          isOpen={isOpen}
          close={close}
          work={work}
          width={width - 2 * SIDE_PADDING}
          openInfo={() => setOpened({ id, part: 'info' })}
          play={isPlaying ? undefined : play}
          toggleShown={fromDiscover ? undefined : toggleShown}
        />
      </View>
      <Text numberOfLines={1} style={styles.artist}>
        {artist}
      </Text>
      <Text numberOfLines={1} style={styles.title}>
        {name}
      </Text>
      <InfoPopup
        isOpen={part === 'info'}
        onClose={close}
        onSend={play}
        awInfo={{ thumb, name, artist, id: work.original_id, chID: parentID, checked, isCurrent: isPlaying }}
      />
    </View>
  );
}

/**
 * The clock sticks out of the frame by 10 at the top and right, which fits in the card's padding
 * of 12 and 10. It takes no touches, so the badge partly beneath it stays pressable.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    card: { paddingHorizontal: SIDE_PADDING, paddingTop: 12, paddingBottom: 10 },
    front: { zIndex: 1 },
    frame: { aspectRatio: RATIO },
    picture: { flex: 1, overflow: 'hidden', borderRadius: 7, backgroundColor: colors.imageBackground },
    playing: { borderWidth: 2, borderColor: colors.accentColor },
    veil: {
      position: 'absolute',
      inset: 0,
      pointerEvents: 'none',
      backgroundColor: colors.opacityWhiteBackground,
    },
    strip: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 26,
      paddingHorizontal: 6,
    },
    stripText: { flex: 1, fontFamily: FONTS.bold, fontSize: 12, color: colors.accentColor },
    loading: {
      position: 'absolute',
      inset: 0,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.modalBlackBackground,
    },
    more: { position: 'absolute', right: 6, bottom: 2 },
    moreIcon: {
      textShadowColor: colors.shadowColor,
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 6,
    },
    badge: { position: 'absolute', top: 6, right: 6 },
    badgeFace: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      backgroundColor: isDarkTheme ? colors.modalBlackBackground : colors.whiteBackground,
    },
    clock: { position: 'absolute', top: -10, right: -10, pointerEvents: 'none' },
    artist: { marginTop: 6, fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    title: { fontFamily: FONTS.bookItalic, fontSize: 14, color: colors.text },
  });

/**
 * Lasts as long as the background change of the row in queue.tsx, so veil, badge and background
 * fade together when a whole set is shown or hidden.
 */
const motion = css.create({ fade: { transitionProperty: 'opacity', transitionDuration: '350ms' } });
