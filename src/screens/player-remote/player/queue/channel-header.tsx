/*
 * Renders the heading of a channel in the queue: its kind or playing state, name, number of works
 * and actions. Whether it plays comes from the store, whether its menu is open is local state, and
 * whether its works are listed below is up to the parent. Showing, hiding and playing close the
 * menu and go to the player through ask-player. A previewed channel gets no such actions, just the
 * button that expands it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { RemoteCollapseExpandButton } from '@/components/displays/remote-collapse-expand-button';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import type { PlaylistChannel } from '@/models/display';
import { isChannelChecked, isChannelPartlyChecked } from '@/models/player-playlist';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { SilentCover } from '../../remote-controls/silent-cover';
import { KindLabel } from '../kind-label';
import { isChannelPlaying, selectPreview } from '../playing';
import { playChannel, showOrHideChannel } from './ask-player';
import { ChannelActions } from './channel-actions';
import { getWorks } from './playlist-rows';

/** Players still report the old name of the saved works. */
const toTitle = (name: string) => (name === 'Wishlist' ? translate('myAreaTitles').savedArtworks : name);

/**
 * The type matters only for entries with is_channel: 'AC' gives the artcast label, any other type
 * the catalog one. Entries without is_channel get the channel label.
 */
function getKind({ is_channel, type }: PlaylistChannel) {
  const { artcast, catalog, channel } = translate('screens.remote');
  if (!is_channel) return channel;
  return type === 'AC' ? artcast : catalog;
}

interface ChannelHeaderProps {
  channel: PlaylistChannel;
  /**
   * Concerns the rows below the header; the menu of actions has its own isOpen.
   */
  isExpanded: boolean;
  toggleExpanded: () => void;
}

export function ChannelHeader({ channel, isExpanded, toggleExpanded }: ChannelHeaderProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // The selector returns a boolean, so status reports render this header again only when the
  // channel starts or stops playing.
  const isPlaying = useAppSelector((state) =>
    isChannelPlaying(state.remote.status.current_status, selectPreview(state) !== null, channel),
  );
  const [isOpen, setIsOpen] = useState(false);
  const { name, artworks, fromDiscover } = channel;
  // Counts the works inside sets too, hidden or not: one single work and a set of two give 3.
  const count = getWorks(channel).length;
  const isShown = Boolean(isChannelChecked(artworks));
  // Tells a channel with some hidden works from one that is shown in full. The first gets the
  // crossed-out eye although isShown is true.
  const isPartlyShown = isChannelPartlyChecked(artworks);
  const texts = translate('screens.remote');

  // Receives the state before the press, so true asks the player to hide the channel. The menu
  // closes at once, without waiting for the answer.
  const toggleShown = (wasShown: boolean) => {
    setIsOpen(false);
    void showOrHideChannel(channel, !wasShown);
  };
  // Not awaited either: playChannel itself shows the toast, or the alert if no work is loaded.
  const play = () => {
    setIsOpen(false);
    void playChannel(channel);
  };

  // The separate eye button stands in for the closed menu and marks channels that aren't fully
  // shown: accent colour if some works are hidden, grey if the whole channel is. It goes away
  // while the menu is open, since that has its own show and hide button. The expand button comes
  // after SilentCover and has a zIndex, which keeps it above the cover.
  return (
    <Animated.View style={[styles.header, motion.fade, !isShown && styles.hidden]}>
      <View style={styles.texts}>
        {isPlaying ? (
          <View style={styles.playing}>
            {fromDiscover ? (
              <KindLabel>{texts.queue}</KindLabel>
            ) : (
              <Icon name="play" size={14} color={accentColor} />
            )}
            <Text style={styles.playingText}>
              {fromDiscover ? texts.previewFromDiscover : `${texts.nowDisplaying}:`}
            </Text>
          </View>
        ) : (
          <KindLabel>{getKind(channel)}</KindLabel>
        )}
        <Text role="heading" numberOfLines={2} style={styles.name}>
          {toTitle(name)}
        </Text>
        <Text style={styles.count}>{`${count} ${count > 1 ? texts.artworks : texts.artwork}`}</Text>
      </View>
      {!isOpen && !fromDiscover && (!isShown || isPartlyShown) && (
        <RemoteLockTouchable
          content
          aria-label={`${isShown ? texts.hide : texts.show}: ${name}`}
          hitSlop={10}
          state={isShown}
          onPress={toggleShown}
        >
          <Icon name="eye-off" size={26} color={isShown ? accentColor : colors.softGrey} />
        </RemoteLockTouchable>
      )}
      {!fromDiscover && (
        <ChannelActions
          name={name}
          expand={isOpen}
          onExpand={() => setIsOpen(!isOpen)}
          onDisplay={play}
          onHideShow={toggleShown}
          checked={isShown}
        />
      )}
      <SilentCover />
      <View style={styles.expand}>
        <RemoteCollapseExpandButton aria-label={name} expand={isExpanded} setExpand={toggleExpanded} />
      </View>
    </Animated.View>
  );
}

/**
 * The right padding of 60 keeps the actions clear of the expand button, which is positioned
 * absolutely at 14 from the edge and so takes no room in the row.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 14,
      minHeight: 120,
      paddingLeft: 14,
      paddingRight: 60,
      paddingVertical: 14,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
      backgroundColor: colors.background,
    },
    hidden: { backgroundColor: isDarkTheme ? colors.obsidianGrey : colors.uncheckedChannelBackground },
    texts: { flex: 1, gap: 2 },
    playing: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    playingText: { fontFamily: FONTS.bold, fontSize: 14, color: colors.accentColor },
    name: { fontFamily: FONTS.bold, fontSize: 26, color: colors.title },
    count: { fontFamily: FONTS.book, fontSize: 14, color: colors.text },
    // Stays usable if the player doesn't respond.
    expand: { position: 'absolute', top: 14, right: 14, zIndex: 3 },
  });

/**
 * Fades between the normal and the hidden background when isShown changes, instead of switching at
 * once.
 */
const motion = css.create({ fade: { transitionProperty: 'backgroundColor', transitionDuration: '350ms' } });
