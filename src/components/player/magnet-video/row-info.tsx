/*
 * Shows what is playing beside the small picture and offers the buttons for displays and playback.
 * `RowInfo` fades the whole area with the sheet's position and leaves the buttons out at half
 * width. Each button reads its own state from the store, so a change of devices or of the paused
 * flag renders that button without going through `RowInfo`. Presses leave this code in three ways:
 * through `onPress` for the texts, through navigation for displays, and through dispatched actions
 * for playback.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { logPlayerAction } from '@/components/player/custom-video-player-controls/log-player-action';
import { CASTING_ORIGINS, PLAYER_ACTIONS } from '@/messaging/analytics/names';
import { getAllConnectedDevices } from '@/models/display-groups';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import type { PlayingItem } from '@/models/playing-item';
import { LAYER_OPENER } from '@/platform/focus';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsCasting } from '@/store/queue-selectors';
import { setMiniPaused, setPaused } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isVideoPreview } from '@/view-models/artwork-media';

interface RowInfoProps {
  item: PlayingItem;
  /** Fades out as the sheet opens. */
  animationNode: SharedValue<number>;
  /** Half width: texts only, no buttons. */
  isHalf: boolean;
  /**
   * Called by a press on the texts; the two buttons have handlers of their own.
   */
  onPress: () => void;
}

/**
 * Height and least width of the counter on the displays button; half of it as radius makes a
 * circle.
 */
const BADGE = 18;

/** The names of what plays, and the buttons of the collapsed player. */
export function RowInfo({ item, animationNode, isHalf, onPress }: RowInfoProps) {
  const { artwork } = item;
  const [styles] = useStyles(createStyles);

  // Quicker than the sheet itself: opacity is 0.75 at 0.1, 0.5 at 0.2 and 0 from 0.3 on.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(animationNode.get(), [0, 0.2, 0.3], [1, 0.5, 0], Extrapolation.CLAMP),
  }));

  // The texts take all the width that the buttons leave, and long names are cut to one line. A
  // picture gets no film button while it isn't paused, so its names then have more room.
  return (
    <Animated.View style={[styles.area, fading]}>
      <PressableOpacity
        id={LAYER_OPENER}
        activeOpacity={0.7}
        onPress={onPress}
        style={[styles.texts, isHalf && styles.half]}
      >
        <Text numberOfLines={1} style={styles.title}>
          {translate('videoPlayer').mobilePlayer}
        </Text>
        <Text numberOfLines={1} style={styles.names}>
          {artwork.title}, <Text style={styles.artist}>{artwork.artist.display_name}</Text>
        </Text>
      </PressableOpacity>
      {!isHalf && (
        <>
          <DisplaysButton item={item} />
          <PlayButton isFilm={isVideoPreview(artwork)} />
        </>
      )}
    </Animated.View>
  );
}

/** Opens the person's displays or, without any, the ways to connect one. */
function DisplaysButton({ item }: { item: PlayingItem }) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // Zero connected devices is falsy and leads to the second button below. The number also goes
  // into the label, since a screen reader would otherwise miss what the badge shows.
  const count = useAppSelector(({ remote }) => getAllConnectedDevices(remote.devices).length);
  const isCasting = useAppSelector(selectIsCasting);
  const texts = translate('controls');

  // Hands over the work together with its channel, so the next screen knows both. The action is
  // logged on the press, whether or not a display is then chosen.
  const playOn = () => {
    NavigationService.navigate('PlayOn', {
      context: PLAY_ON_MODAL_CONTEXTS.COLLAPSED_PLAYER,
      origin: CASTING_ORIGINS.MINIMAZED_PLAYER,
      playerData: { currentArtwork: item.artwork, currentChannel: item.channel },
    });
    logPlayerAction(PLAYER_ACTIONS.CAST);
  };
  // From 10 on the badge is 20 wide instead of 18, to fit two digits. Every hook is called above
  // this return, so their order stays the same when the first device connects or the last one
  // goes.
  if (count) {
    return (
      <PressableOpacity
        aria-label={`${texts.myDisplays}: ${count}`}
        hitSlop={10}
        activeOpacity={0.7}
        onPress={() => NavigationService.navigate('MyDisplays')}
        style={styles.button}
      >
        <Icon name="display-no-play" size={26} color={colors.icon} />
        <View style={[styles.badge, count > 9 && styles.wideBadge]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      </PressableOpacity>
    );
  }
  // Casting without a connected device in the list is shown here by the accent colour and a dot
  // under the icon.
  return (
    <PressableOpacity
      aria-label={texts.playOnScreen}
      hitSlop={10}
      activeOpacity={0.7}
      onPress={playOn}
      style={styles.button}
    >
      <Icon name="send-to-screen" size={26} color={isCasting ? accentColor : colors.icon} />
      {isCasting && <View style={styles.dot} />}
    </PressableOpacity>
  );
}

/** A picture can be started, but not paused. */
function PlayButton({ isFilm }: { isFilm: boolean }) {
  const dispatch = useAppDispatch();
  const [styles, accentColor, colors] = useStyles(createStyles);
  const isPaused = useAppSelector(({ videoPlayer }) => videoPlayer.paused);
  const texts = translate('controls');
  // Leaves three cases: a paused film or picture shows play, a running film shows pause. It must
  // stay below the hooks, because a return above them would change their number between renders.
  if (!isFilm && !isPaused) return null;

  // `isPaused` is the state before the press, so the logged action is the one asked for: a press
  // while paused logs PLAY and then dispatches `setPaused(false)`.
  const toggle = () => {
    logPlayerAction(isPaused ? PLAYER_ACTIONS.PLAY : PLAYER_ACTIONS.PAUSE);
    dispatch(setMiniPaused(true));
    dispatch(setPaused(!isPaused));
  };
  return (
    <PressableOpacity
      aria-label={isPaused ? texts.playFilm : texts.pauseFilm}
      hitSlop={10}
      withDebounce
      debounceDeley={200}
      onPress={toggle}
      style={styles.button}
    >
      <Icon name={isPaused ? 'play' : 'pause'} size={26} color={isPaused ? colors.icon : accentColor} />
    </PressableOpacity>
  );
}

/**
 * `area` stretches to the row's height and `texts` fills it, so a press above or below the two
 * lines also counts.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    area: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'stretch',
      overflow: 'hidden',
    },
    texts: { flex: 1, justifyContent: 'center', height: '100%', marginLeft: 6 },
    half: { marginRight: 10 },
    title: { fontFamily: FONTS.medium, fontSize: 13, color: colors.title },
    names: { marginTop: 3, fontFamily: FONTS.book, fontSize: 12, color: colors.text },
    artist: { fontFamily: FONTS.bookItalic, fontSize: 12, color: colors.text },
    button: { marginRight: 10, paddingHorizontal: 10 },
    badge: {
      position: 'absolute',
      top: -8,
      right: 0,
      alignItems: 'center',
      justifyContent: 'center',
      width: BADGE,
      height: BADGE,
      borderRadius: BADGE / 2,
      backgroundColor: colors.accentColor,
    },
    wideBadge: { width: BADGE + 2 },
    count: { fontFamily: FONTS.bold, fontSize: 10, color: colors.whiteText },
    dot: {
      alignSelf: 'center',
      width: 4,
      height: 4,
      borderRadius: 2,
      backgroundColor: colors.accentColor,
    },
  });
