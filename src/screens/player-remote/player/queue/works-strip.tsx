/*
 * Shows a channel's works as a horizontal row of small square pictures, each of which plays its
 * work when pressed. WorksStrip only lays out the list; each SmallCard reads from the store
 * whether its own work is playing and sends the request to the player itself. The size constants
 * feed both the styles and the computed item positions, so the list can place items without
 * measuring them.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import type { PlaylistArtwork } from '@/models/display';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { isWorkPlaying, selectPreview, type QueuePlace } from '../playing';
import { WorkPicture } from '../work-picture';
import { playWork } from './ask-player';
import type { PlacedWork } from './playlist-rows';

/**
 * Width and height of a picture, and also the size of its loader.
 */
const SIZE = 60;
/**
 * Added as a right margin to each card, the last one included, so an item takes up 60 + 5 = 65.
 */
const GAP = 5;
const PADDING = 14;

/** All works of a collapsed channel; a press plays one. */
export function WorksStrip({ works, parentID }: { works: PlacedWork[]; parentID: number }) {
  // Item positions are computed: the item at index 3 starts at 14 + 65 * 3 = 209. They must match
  // the card's width and margin and the content's padding, or the list would show blank parts or
  // the wrong items while scrolling. The index in the key keeps keys unique if a work occurs twice
  // in a channel, for example in two sets.
  return (
    <FlatList
      horizontal
      data={works}
      keyExtractor={({ work }, index) => `${index} ${work.original_id}`}
      renderItem={({ item: { work, setID } }) => <SmallCard work={work} parentID={parentID} setID={setID} />}
      getItemLayout={(_, index) => ({ length: SIZE + GAP, offset: PADDING + (SIZE + GAP) * index, index })}
      initialNumToRender={8}
      windowSize={5}
      removeClippedSubviews
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingHorizontal: PADDING }}
      style={{ marginBottom: 25 }}
    />
  );
}

/**
 * Has no overlay or info popup, and doesn't call startFlight, so no picture flies from here.
 */
function SmallCard({ work, parentID, setID }: QueuePlace & { work: PlaylistArtwork }) {
  const [styles] = useStyles(createStyles);
  const place = { parentID, setID };
  // Being a boolean, the result renders only the cards whose playing state changes, not the whole
  // strip at each status report.
  const isPlaying = useAppSelector((state) =>
    isWorkPlaying(state.remote.status.current_status, selectPreview(state) !== null, work, place),
  );
  return (
    <RemoteLockTouchable
      content
      aria-label={`${work.name}, ${work.artist ?? ''}`}
      aria-current={isPlaying}
      onPress={() => void playWork(work, place)}
      style={styles.card}
    >
      <WorkPicture thumb={work.thumb} style={StyleSheet.absoluteFill} />
      {isPlaying && (
        <View style={styles.playing}>
          <Text style={styles.playingText}>{translate('screens.remote').nowPlaying}</Text>
        </View>
      )}
      {!work.loaded && (
        <View style={styles.loading}>
          <Loader size={SIZE} />
        </View>
      )}
    </RemoteLockTouchable>
  );
}

/**
 * The card's hidden overflow rounds the corners of the picture, the playing band and the loader's
 * cover alike.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      width: SIZE,
      height: SIZE,
      marginRight: GAP,
      overflow: 'hidden',
      borderRadius: 4,
      backgroundColor: colors.strokeColor,
    },
    playing: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      alignItems: 'center',
      justifyContent: 'center',
      height: 11,
      backgroundColor: colors.accentColor,
    },
    playingText: {
      fontFamily: FONTS.bold,
      fontSize: 6,
      textTransform: 'uppercase',
      color: colors.whiteText,
    },
    loading: { position: 'absolute', inset: 0, backgroundColor: colors.modalBlackBackground },
  });
