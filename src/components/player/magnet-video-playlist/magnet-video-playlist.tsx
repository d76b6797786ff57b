/*
 * Connects the queue list with the store: the list shows the playlist and reports what is pressed,
 * removed or moved, and the handlers here dispatch it. Around the rows it places the names of the
 * current work, its description, the actions for the whole queue and the button that sends
 * playback to a screen. The panel fades with the sheet's position and takes no input until the
 * sheet has settled open. Clearing the queue goes through `askToClearPlayer`, from the footer as
 * well as from the list.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { ExpandingDescription } from '@/components/basics/expanding-description';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AWsAddToPlaylistModal } from '@/components/menus/add-to-playlist/add-to-playlist-modal';
import { OnceOpened } from '@/components/menus/card-actions/once-opened';
import { logPlayerAction } from '@/components/player/custom-video-player-controls/log-player-action';
import { CASTING_ORIGINS, PLAYER_ACTIONS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import type { PlayingItem } from '@/models/playing-item';
import type { QueueEntry } from '@/models/queue';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { removeArtworks, setCurrentVideo, setMiniPaused, setPaused, setPlaylist } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { MAX_VIDEO_PLAYLIST_WIDTH, PLAYER_MARGIN_HEIGHT } from '@/theme/metrics';

import { askToClearPlayer } from './ask-to-clear-player';
import { QueueList } from './queue-list';

/** In lower windows a button that floats over the queue would leave less than one row in sight. */
const LEAST_HEIGHT_TO_FLOAT = 550;

interface MagnetVideoPlaylistProps {
  /**
   * The work that plays and its channel; `usePlayingItem` keeps it the same through edits of the
   * queue.
   */
  item: PlayingItem;
  /** How far the sheet is open, from 0 to 1. The queue fades in with it. */
  animationNode: SharedValue<number>;
  /**
   * True from the end of the opening animation to the end of the closing one.
   */
  isOpened: boolean;
}

/** The queue of the player inside the app, below its film. */
export function MagnetVideoPlaylist({ item, animationNode, isOpened }: MagnetVideoPlaylistProps) {
  const dispatch = useAppDispatch();
  const [styles] = useStyles(createStyles);
  const queue = useAppSelector(({ videoPlayer }) => videoPlayer.playlist);
  const { artwork, channel } = item;

  // The pause ends last, when the new work is already the current one; in another order the old
  // work could go on for a moment. The channel is passed along because the same id can stand in
  // the queue both alone and in a channel.
  const play = ({ id, channelID }: QueueEntry) => {
    dispatch(setMiniPaused(true));
    dispatch(setCurrentVideo({ awID: id, chID: channelID }));
    dispatch(setPaused(false));
  };
  const { bottom } = useSafeAreaInsets();
  // Measured on the whole window without the bottom inset: 580 points with an inset of 34 leave
  // 546, which counts as low, while 600 leave 566 and the button floats.
  const isLow = useWindowDimensions().height - bottom < LEAST_HEIGHT_TO_FLOAT;
  // One element for two places: `isLow` decides between the end of the footer and the layer over
  // the list, so it is shown once.
  const playOnScreen = <PlayOnScreenButton item={item} />;
  const fade = useAnimatedStyle(() => ({ opacity: animationNode.get() }));

  // The key on the description mounts a new one for each work, so a text expanded for one work
  // doesn't leave the next one expanded. Without a description the header is null. Reordering
  // hands over a complete queue that replaces the old one, whereas removing names just the
  // entries.
  return (
    <Animated.View inert={!isOpened} aria-hidden={!isOpened} style={[styles.panel, fade]}>
      <QueueList
        queue={queue}
        current={{ id: artwork.id, channelID: channel?.id }}
        onPlay={play}
        onRemove={(entries) => dispatch(removeArtworks(entries))}
        onReorder={(next) => dispatch(setPlaylist(next))}
        onClearQueue={askToClearPlayer}
        renderTop={(openMenu) => <PlayingNames artwork={artwork} onMenu={openMenu} />}
        header={
          artwork.description ? (
            <ExpandingDescription
              key={artwork.id}
              description={artwork.description}
              numberOfLines={3}
              isActive={isOpened}
              style={styles.description}
            />
          ) : null
        }
        footer={
          <View>
            <QueueFooter />
            {isLow && playOnScreen}
          </View>
        }
        floating={isLow ? null : playOnScreen}
      />
    </Animated.View>
  );
}

/** Title of the current work, with its menu; doesn't scroll with the list. */
function PlayingNames({ artwork, onMenu }: { artwork: Artwork; onMenu: () => void }) {
  const [styles, , colors] = useStyles(createStyles);
  // The part after the slash, undefined when there is no date or no slash. The filter below then
  // drops it: 'Waves' with '05/2019' reads 'Waves, 2019', and without a date 'Waves', with no
  // comma left over.
  const year = artwork.creation_date?.split('/')[1];
  return (
    <View style={styles.names}>
      <View style={styles.fill}>
        <Text numberOfLines={1} style={styles.artist}>
          {artwork.artist.display_name}
        </Text>
        <Text numberOfLines={1} style={styles.title}>
          {[artwork.title, year].filter(Boolean).join(', ')}
        </Text>
      </View>
      <PressableOpacity
        aria-label={`${translate('controls').more}: ${artwork.title}`}
        hitSlop={10}
        onPress={onMenu}
      >
        <Icon name="more-horizontal" size={28} color={colors.icon} />
      </PressableOpacity>
    </View>
  );
}

function QueueFooter() {
  const [styles] = useStyles(createStyles);
  // Kept in the footer, so opening the modal renders this part again and not the whole queue.
  const [isAdding, setIsAdding] = useState(false);
  const texts = translate('buttons');
  return (
    <View style={styles.footer}>
      <FooterButton
        icon="add-to-a-playlist"
        label={texts.addAllToPlaylist}
        onPress={() => setIsAdding(true)}
      />
      <FooterButton icon="delete-all" label={texts.clearPlaylist} onPress={askToClearPlayer} />
      <OnceOpened isOpen={isAdding}>
        <AddAllToPlaylist isOpen={isAdding} onClose={() => setIsAdding(false)} />
      </OnceOpened>
    </View>
  );
}

/**
 * Reads the queue from the store itself, so the modal follows edits made while it is mounted.
 */
function AddAllToPlaylist({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { artworks, channels } = useAppSelector(({ videoPlayer }) => videoPlayer.playlist);
  // Single works come first, then those of each channel in turn: works 1 and 2 with a channel of 3
  // and 4 give 1, 2, 3, 4. Nothing is filtered, so a work that is queued alone and also in a
  // channel appears twice.
  const all = [...artworks, ...channels.flatMap(getUnsortedChannelAWs)];
  return <AWsAddToPlaylistModal isOpen={isOpen} onClose={onClose} artworks={all} />;
}

function FooterButton({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} style={styles.footerButton}>
      <Icon name={icon} size={30} color={accentColor} />
      <Text style={styles.footerLabel}>{label}</Text>
    </PressableOpacity>
  );
}

function PlayOnScreenButton({ item: { artwork, channel } }: { item: PlayingItem }) {
  const { bottom } = useSafeAreaInsets();
  const [styles, , colors] = useStyles(createStyles);
  // Hands over the current work and its channel, which is null for a single work. Playback here
  // isn't touched by it.
  const open = () => {
    NavigationService.navigate('PlayOn', {
      context: PLAY_ON_MODAL_CONTEXTS.EXPANDED_PLAYER,
      origin: CASTING_ORIGINS.MAXIMAZED_PLAYER,
      playerData: { currentArtwork: artwork, currentChannel: channel },
    });
    logPlayerAction(PLAYER_ACTIONS.CAST);
  };
  // The band is 12 + 52 + 12 points high plus the bottom inset: 110 with an inset of 34, which
  // fits in the 120 that the footer leaves free. In a low window it is positioned inside the
  // footer's wrapper and fills that same room.
  return (
    <View style={[styles.band, { paddingBottom: 12 + bottom }]}>
      <PressableOpacity activeOpacity={0.7} onPress={open} style={styles.playOn}>
        <Icon name="send-to-screen" size={28} color={colors.whiteText} />
        <Text style={styles.playOnLabel}>{translate('buttons').playQueueOnScreen}</Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * The opacity of `band` is appended to the colour as two hex digits, so `colors.background` has to
 * be a six-digit hex colour; another notation would give an invalid one. The panel is centred and
 * stops growing at its greatest width in wide windows.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    fill: { flex: 1 },
    panel: {
      flex: 1,
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_VIDEO_PLAYLIST_WIDTH,
      backgroundColor: colors.background,
    },
    names: { flexDirection: 'row', alignItems: 'center', padding: 20 },
    artist: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    title: { marginTop: 4, fontFamily: FONTS.book, fontSize: 15, color: colors.text },
    description: { marginBottom: PLAYER_MARGIN_HEIGHT, paddingHorizontal: 20 },
    footer: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      paddingTop: PLAYER_MARGIN_HEIGHT,
      // Room for the button over the list's end.
      paddingBottom: 120,
    },
    footerButton: { alignItems: 'center', gap: 6 },
    footerLabel: { fontFamily: FONTS.medium, fontSize: 13, color: colors.accentColor },
    band: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      paddingTop: 12,
      paddingHorizontal: 20,
      // Translucent, but no row can be read through it.
      backgroundColor: `${colors.background}F2`,
    },
    playOn: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      height: 52,
      borderRadius: 26,
      backgroundColor: colors.accentColor,
    },
    playOnLabel: { fontFamily: FONTS.medium, fontSize: 16, color: colors.whiteText },
  });
