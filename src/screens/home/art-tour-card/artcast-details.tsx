/*
 * Draws the name, credit and tags at the foot of the card, and the button that sends the artcast
 * to a display. The column lies over the card's large pressable, so its gaps and texts let touches
 * through, and only the tags and the button take them.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { usePlayOn } from '@/components/cards/channel-card/use-play-on';
import { Hashtags } from '@/components/controls/hashtags';
import { SubmitButton } from '@/components/controls/submit-button';
import { useChannelView } from '@/hooks/use-channel-view';
import type { Channel } from '@/models/channel';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { ROOM_FOR_TAILS, vs } from '@/theme/metrics';
import { getRelatedTags } from '@/view-models/channel';

import { CONTENT_MARGIN, PLAY_BUTTON_HEIGHT, WORDS_SHADOW } from './look';

/** Lists contain at most this many works of an artcast, so a full list may mean more. */
const MOST_WORKS = 10;

/** The lower part of a story card: the artcast's details and the button that plays it on a display. */
export function ArtcastDetails({ data }: { data: Channel }) {
  // `isBusy` turns the button to its loading look while `playOn` is at work.
  const { isBusy, playOn } = usePlayOn();
  const { artworks, curator, curatorType, numberOfArtworks } = useChannelView(data);
  // Ten listed works give `10+`, even if there are no more than ten. With any other number, say 7,
  // the artcast's own `numberOfArtworks` is shown.
  const count = artworks.length === MOST_WORKS ? `${MOST_WORKS}+` : numberOfArtworks;
  // Leaves out a missing part together with its space: without a `curatorType`, the credit is just
  // the curator.
  const credit = [curatorType, curator].filter(Boolean).join(' ');

  return (
    <View style={styles.column}>
      <View style={styles.texts}>
        <Text numberOfLines={2} ellipsizeMode="middle" style={styles.name}>
          {data.name}
        </Text>
        <Text numberOfLines={1} style={styles.credit}>
          {`${count} ${translate('labels').artworks} • ${credit}`}
        </Text>
      </View>
      <Hashtags tags={getRelatedTags(data)} style={styles.tags} contentContainerStyle={styles.tagsContent} />
      <SubmitButton
        title={translate('buttons').sendToScreen}
        icon="send-to-screen"
        iconSize={vs(26)}
        loading={isBusy}
        onPress={() => playOn(data.id, { context: PLAY_ON_MODAL_CONTEXTS.ARTCAST })}
        style={styles.button}
        titleStyle={styles.buttonTitle}
      />
    </View>
  );
}

/**
 * The tags' negative margin widens their row to the card's edges, and the equal padding of its
 * content moves the first tag back in line with the texts. Both have to change together with
 * `CONTENT_MARGIN`.
 */
const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    left: CONTENT_MARGIN,
    right: CONTENT_MARGIN,
    bottom: CONTENT_MARGIN,
    gap: vs(14),
    pointerEvents: 'box-none',
  },
  texts: { pointerEvents: 'none' },
  name: {
    ...WORDS_SHADOW,
    ...ROOM_FOR_TAILS,
    fontFamily: FONTS.bold,
    fontSize: vs(28),
    lineHeight: vs(30),
    letterSpacing: -0.5,
    color: BASE_COLORS.whiteText,
  },
  credit: {
    ...WORDS_SHADOW,
    marginTop: vs(6),
    fontFamily: FONTS.book,
    fontSize: vs(14),
    lineHeight: vs(18),
    color: BASE_COLORS.whiteText,
  },
  // Lets a long row scroll to the card's edge.
  tags: { marginHorizontal: -CONTENT_MARGIN },
  tagsContent: { paddingHorizontal: CONTENT_MARGIN },
  button: { height: PLAY_BUTTON_HEIGHT },
  buttonTitle: { textTransform: 'none' },
});
