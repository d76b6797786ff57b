/*
 * Shows the work on the TV as one line with picture, names and a menu button, or a skeleton while
 * it is loading or unknown. Artwork and channel come from the store's aaTVPlayer, and an effect
 * adds them to the recently played content when an id changes. A press on the work sends the TV a
 * command and scrolls the phone's queue through the parent's callback. The parent also owns the
 * menu, which this line only opens.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { MarqueeText } from '@/components/basics/marquee-text';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Shimmer } from '@/components/basics/shimmer';
import { Text } from '@/components/basics/text/text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

import { sendTvCommand } from '../send-tv-command';

interface NowPlayingProps {
  /**
   * Wins over the store: while true, the skeleton shows even if an artwork is still held there, as
   * it may belong to what played before.
   */
  isLoading: boolean;
  scrollQueueToIndex: () => void;
  /**
   * The menu lives in the parent so that it can outlast this line, which is replaced when the TV
   * goes offline.
   */
  openMenu: () => void;
}

/** The work on the TV. A press makes the TV show it and scrolls the queue to it. */
export function TvNowPlaying({ isLoading, scrollQueueToIndex, openMenu }: NowPlayingProps) {
  const [styles, , colors] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const artwork = useAppSelector(({ aaTVPlayer }) => aaTVPlayer.currentArtwork);
  const channel = useAppSelector(({ aaTVPlayer }) => aaTVPlayer.currentChannel);

  // As an effect event it sees the artwork and channel of the latest render without being a
  // dependency. The channel is added only if it has an id; otherwise the artwork goes in alone,
  // and without an artwork nothing is dispatched.
  const remember = useEffectEvent(() => {
    if (artwork) dispatch(addContentToRecentlyPlayed(channel?.id ? [artwork, channel] : artwork));
  });
  // For another work, not for another report of the same.
  useEffect(() => remember(), [artwork?.id, channel?.id]);

  // Has to stay below the hooks, since returning before them would change their number between
  // renders. The effect above therefore runs during loading too. From here on artwork is certain
  // to exist.
  if (isLoading || !artwork) return <SkeletonPlayingNow />;

  const artist = artwork.artist?.display_name;
  // The command isn't awaited, so the queue scrolls at once, however long the TV takes to answer.
  const showNowPlaying = () => {
    void sendTvCommand('PlayerNavigationNowPlaying');
    scrollQueueToIndex();
  };
  // The marquee's duration grows with the text so that long names don't race by: a title of 20
  // characters and an artist of 10 give 200 * 30 = 6000. A missing title or artist counts as 0.
  // The downloaded mark comes after the picture in order to lie on top of it.
  return (
    <View style={styles.line}>
      <PressableOpacity onPress={showNowPlaying} style={styles.work}>
        <View style={styles.picture}>
          {artwork.thumbnail_path && (
            <Picture
              source={getArtworkImage(artwork.thumbnail_path)}
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
          )}
          {artwork.downloaded && (
            <Icon name="downloaded" size={vs(16)} color={colors.whiteText} style={styles.downloaded} />
          )}
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{translate('screens.remote').nowPlaying}</Text>
          <MarqueeText duration={200 * ((artist?.length ?? 0) + (artwork.title?.length ?? 0))}>
            <Text numberOfLines={1} style={styles.names}>
              {`${artwork.title}, `}
              <Text style={styles.artist}>{artist}</Text>
            </Text>
          </MarqueeText>
        </View>
      </PressableOpacity>
      <PressableOpacity
        aria-label={`${translate('controls').more}: ${artwork.title}`}
        hitSlop={10}
        onPress={openMenu}
      >
        <Icon name="more-horizontal" size={28} color={colors.icon} />
      </PressableOpacity>
    </View>
  );
}

/**
 * Borrows the line, picture and texts styles of the real line, so nothing jumps when the work
 * arrives. The role and label tell screen readers about the wait, which the shimmer shows only to
 * the eye.
 */
function SkeletonPlayingNow() {
  const [styles] = useStyles(createStyles);
  return (
    <View role="progressbar" aria-label={translate('controls').loading} style={styles.line}>
      <Shimmer style={styles.picture} />
      <View style={[styles.texts, styles.bars]}>
        <Shimmer style={[styles.bar, { width: '40%' }]} />
        <Shimmer style={styles.bar} />
      </View>
    </View>
  );
}

/**
 * The picture fills its box absolutely, so the box needs its fixed size, and overflow hidden to
 * clip it to the rounded corners. With flex 1, work and texts take the width that the menu button
 * leaves.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(12),
      height: vs(64),
      marginTop: vs(6),
      paddingHorizontal: hs(20),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    work: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: hs(12) },
    picture: {
      width: hs(60),
      height: vs(44),
      overflow: 'hidden',
      borderRadius: 6,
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
    texts: { flex: 1 },
    title: { fontFamily: FONTS.bold, fontSize: vs(14), color: colors.title },
    names: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.text },
    artist: { fontFamily: FONTS.bookItalic },
    bars: { gap: vs(8) },
    bar: { height: vs(12), borderRadius: 4 },
  });
