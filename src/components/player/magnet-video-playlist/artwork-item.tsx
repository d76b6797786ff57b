/*
 * Draws a queued work as a row of fixed height: a checkbox, the pressable picture with its texts,
 * and at the end a menu button, a drag handle or an empty space. It keeps no state of its own;
 * presses go up through the callbacks with an entry made of the work's id and its channel's. A
 * locked row turns its controls off and lies under a `LockLayer`, which takes the press instead. A
 * leaving row shrinks to nothing by a CSS transition.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { DragHandle } from '@/components/basics/drag-handle';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RoundCheckbox } from '@/components/controls/checkbox/checkbox';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import type { QueuedArtwork, QueueEntry } from '@/models/queue';
import { giveHaptic } from '@/platform/haptics';
import { translate } from '@/strings/translate';
import { listed } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getArtworkImage } from '@/view-models/artwork-media';

import { LockLayer } from './lock-layer';
import { ARTWORK_ITEM_HEIGHT, ITEM_SEPARATOR_HEIGHT } from './queue-rows';
import { LEAVING_MS } from './use-queue-removal';

interface ArtworkItemProps {
  artwork: QueuedArtwork;
  /** Null for a work without a channel. */
  channelID: QueueEntry['channelID'];
  /** Plays now, so it can't be moved or removed. */
  isCurrent: boolean;
  /**
   * Shown by the checkbox only, so it has no visible effect in a simple row.
   */
  isChecked: boolean;
  /**
   * Shrinks the row to zero height. It has to stay mounted meanwhile, or there would be nothing
   * left to animate.
   */
  isLeaving: boolean;
  /** No selecting or moving; a button opens the menu. */
  isSimple: boolean;
  /**
   * Disables the checkbox, the work and the menu button or drag handle, and covers them.
   */
  isLocked: boolean;
  /**
   * Name of the icon in the picture's corner; without it there is none.
   */
  clock?: 'clock-1-' | 'clock-1-off';
  /**
   * The three callbacks get the entry as an argument, so the same function can serve every row.
   * They must keep their identity between renders: a new function fails the comparison of `memo`
   * and draws the row again.
   */
  onPress: (entry: QueueEntry) => void;
  onCheck: (entry: QueueEntry) => void;
  onMenu: (entry: QueueEntry) => void;
}

/**
 * One work of a queue. Takes only props that survive an edit of the queue, which recreates all rows: `memo` then
 * skips unchanged ones.
 */
export const ArtworkItem = memo(function ArtworkItem({
  artwork,
  channelID,
  isCurrent,
  isChecked,
  isLeaving,
  isSimple,
  isLocked,
  clock,
  onPress,
  onCheck,
  onMenu,
}: ArtworkItemProps) {
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const { title, artist, creation_date, thumbnail_path, restricted, downloaded } = artwork;
  // Put together here and not passed as a prop, since a new object on each render would defeat
  // `memo`.
  const entry = { id: artwork.id, channelID };
  const image = getArtworkImage(thumbnail_path);
  // The part after the first slash: '05/2019' gives '2019'. A date without a slash, or no date,
  // gives an empty string.
  const year = creation_date?.split('/')[1] ?? '';
  const texts = translate('controls');
  const current = isCurrent && { color: accentColor };

  // Later styles win: the ground of the current work replaces that of a downloaded one, and
  // `leaving` comes last so that its zero height beats the fixed one. The end of the row has three
  // exclusive cases: an empty space for the current work in either mode, else the menu button in a
  // simple row, else the drag handle.
  return (
    <Animated.View
      style={[
        styles.row,
        leaving.row,
        downloaded && { backgroundColor: isDarkTheme ? colors.obsidianGrey : colors.softBlue },
        isCurrent && {
          backgroundColor: isDarkTheme ? colors.duskyGray : colors.videoPlayerCurrentArtworkBackground,
        },
        isLeaving && styles.leaving,
      ]}
    >
      {!isSimple && (
        <PressableOpacity
          role="checkbox"
          aria-checked={isChecked}
          aria-label={`${texts.selectArtwork}: ${title}`}
          disabled={isLocked}
          onPress={() => onCheck(entry)}
          style={styles.tick}
        >
          <RoundCheckbox checked={isChecked} scale={0.8} />
        </PressableOpacity>
      )}
      <PressableOpacity
        aria-label={listed(title, artist.display_name)}
        aria-current={isCurrent}
        disabled={isLocked}
        delayLongPress={500}
        onPress={() => onPress(entry)}
        onLongPress={() => {
          // After half a second of holding. This opens the menu in both modes, and is the row's
          // only way to it when there is no menu button: for the current work and while works can
          // be selected.
          giveHaptic('impactLight');
          onMenu(entry);
        }}
        style={[styles.work, isSimple && styles.first]}
      >
        <View style={styles.picture}>
          <Picture
            source={image}
            contentFit="cover"
            recyclingKey={`${artwork.id}`}
            style={StyleSheet.absoluteFill}
          />
          <SensitiveContent source={image} contentRestricted={restricted} blurOnly />
          {downloaded && (
            <Icon name="downloaded" size={20} color={colors.whiteText} style={styles.downloaded} />
          )}
          {clock && (
            <View style={styles.clock}>
              <Icon name={clock} size={13} color={colors.whiteText} />
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.title, current]}>
            {title}
          </Text>
          <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.artist, current]}>
            {listed(artist.display_name, year)}
          </Text>
        </View>
      </PressableOpacity>
      {isCurrent && <View style={styles.noHandle} />}
      {!isCurrent && isSimple && (
        <PressableOpacity
          aria-label={`${texts.more}: ${title}`}
          disabled={isLocked}
          hitSlop={10}
          onPress={() => onMenu(entry)}
          style={styles.more}
        >
          <Icon name="more-horizontal" size={28} color={isDarkTheme ? colors.whiteText : colors.grey} />
        </PressableOpacity>
      )}
      {!isCurrent && !isSimple && (
        <DragHandle label={`${texts.moveArtwork}: ${title}`} disabled={isLocked} needsHold />
      )}
      {isLocked && <LockLayer />}
    </Animated.View>
  );
});

/**
 * Height and bottom margin come from `queue-rows`, so the row takes up what those constants say.
 * `leaving` has to clear the margin too, or a gap of one separator would stay until the row is
 * unmounted. The picture is 57 high and, at a ratio of 1.77, about 101 wide.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: ARTWORK_ITEM_HEIGHT,
      marginBottom: ITEM_SEPARATOR_HEIGHT,
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
    leaving: { height: 0, marginBottom: 0, opacity: 0 },
    tick: { alignItems: 'center', justifyContent: 'center', width: 50, height: '100%' },
    work: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
    first: { marginLeft: 20 },
    picture: {
      height: 57,
      aspectRatio: 1.77,
      overflow: 'hidden',
      borderRadius: 10,
      backgroundColor: colors.imageBackground,
    },
    downloaded: {
      position: 'absolute',
      top: 2,
      right: 2,
      textShadowColor: colors.shadowColor,
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 4,
    },
    clock: {
      position: 'absolute',
      top: 2,
      right: 2,
      alignItems: 'center',
      justifyContent: 'center',
      width: 20,
      height: 20,
      borderRadius: 10,
      backgroundColor: colors.shadowColor,
    },
    texts: { flex: 1, marginLeft: 12 },
    title: { fontFamily: FONTS.medium, fontSize: 15, color: colors.title },
    artist: { marginTop: 4, fontFamily: FONTS.book, fontSize: 13, color: colors.text },
    noHandle: { width: 44 },
    more: { marginHorizontal: 14 },
  });

/**
 * Part of the row's style at all times, so the transition is already in place when `leaving` is
 * added. Only these three properties glide; a change of the background shows at once. The duration
 * is the constant of `use-queue-removal`, with the unit that CSS needs.
 */
const leaving = css.create({
  row: {
    transitionProperty: ['height', 'marginBottom', 'opacity'],
    transitionDuration: `${LEAVING_MS}ms`,
  },
});
