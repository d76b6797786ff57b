/*
 * Lays out the artist, title, details and prices of a work in two columns. `ArtworkFacts` collects
 * its texts before rendering, from the view that `formatArtwork` builds and from the helpers in
 * `./facts`; a detail or price that comes back empty leaves no element behind. Pressing the artist
 * or the follow button passes a login check first. `FollowButton` looks up the followed state
 * itself, so its parent supplies just an id and a handler.
 */
import { StyleSheet, View } from 'react-native';

import { openArtistPage } from '@/actions/open-artist-page';
import { canFollowArtist, followArtist } from '@/actions/own-lists/follow-artist';
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { PersonLink } from '@/components/controls/person-link';
import type { LeaveOrigin } from '@/hooks/page-visit';
import { useIsFollowed } from '@/hooks/use-is-saved';
import type { Artwork } from '@/models/artwork';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

import { getEditionsLine, getLoanText, getPriceText, getSizeText } from './facts';
import type { OpenedArtwork } from './opened-artwork';

interface ArtworkFactsProps {
  artwork: Artwork;
  opened: OpenedArtwork;
  isUserAuthorized: boolean;
  setLeaveOrigin: (origin: LeaveOrigin) => void;
}

/** Who made the work, what it is, and what it costs. */
export function ArtworkFacts({ artwork, opened, isUserAuthorized, setLeaveOrigin }: ArtworkFactsProps) {
  const [styles] = useStyles(createStyles);
  const userId = useAppSelector(({ userData }) => userData.id);
  const view = formatArtwork(artwork);
  const { artist, uploader } = artwork;
  // Wraps an action in a press handler that runs it for a logged-in person and shows the login
  // alert to a guest. The buttons therefore stay visible to guests, and the action isn't even
  // called for them.
  const forMembers = (action: () => Promise<unknown>) => () =>
    isUserAuthorized ? action() : showNeedToLoginAlert();

  // The order here is the order on screen. Empty entries keep their place and are skipped while
  // rendering, so the index works as a stable key: without a duration, the size is still entry 2.
  const lines = [
    view.medium_primary || view.mediaType,
    view.manual_duration || undefined,
    getSizeText(artwork),
    getEditionsLine(artwork, opened.from),
  ];
  // The price depends on who is looking, hence `userId`; the loan text is worked out without it.
  const price = getPriceText(view, artwork, opened, userId);
  const loanPrice = getLoanText(view, artwork, opened);

  return (
    <View style={styles.block}>
      <View style={styles.names}>
        <View style={styles.artistLine}>
          <PersonLink
            onPress={forMembers(() => openArtistPage(artwork, () => setLeaveOrigin(null)))}
            style={styles.artistButton}
          >
            <Text numberOfLines={1} style={styles.artist}>
              {artist.display_name}
            </Text>
          </PersonLink>
          {canFollowArtist(artwork, userId) ? (
            <FollowButton artistId={uploader.user_id} onPress={forMembers(() => followArtist(artwork))} />
          ) : null}
        </View>
        <ScreenTitle style={styles.title}>
          {[view.title, view.createdAt].filter(Boolean).join(', ')}
        </ScreenTitle>
        {lines.map((line, index) =>
          line ? (
            <Text key={index} style={styles.line}>
              {line}
            </Text>
          ) : null,
        )}
      </View>
      <View style={styles.prices}>
        {price ? <Text style={styles.price}>{price}</Text> : null}
        {loanPrice ? <Text style={styles.loanPrice}>{loanPrice}</Text> : null}
      </View>
    </View>
  );
}

/**
 * The label follows the stored state of `artistId`, which is the uploader's user id, while the
 * name beside the button comes from `artist`. The handler is the same whether the label says
 * follow or following.
 */
function FollowButton({ artistId, onPress }: { artistId: number; onPress: () => void }) {
  const [styles] = useStyles(createStyles);
  const isFollowed = useIsFollowed(artistId);
  const { follow, following } = translate('buttons');
  return (
    <PressableOpacity hitSlop={8} onPress={onPress} style={styles.follow}>
      <Text style={styles.followText}>{isFollowed ? following : follow}</Text>
    </PressableOpacity>
  );
}

/**
 * `names` takes the width that `prices` leaves. `artistButton` may shrink, so a long name is cut
 * to its one line instead of pushing the follow button out of the row. The line heights of the two
 * columns match in pairs, 28 for artist and price and 24 for title and loan price, which keeps
 * these rows level while the artist's row is no taller than its text.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    block: {
      flexDirection: 'row',
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: 20,
    },
    names: { flex: 1, marginRight: 10 },
    artistLine: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    artistButton: { flexShrink: 1 },
    artist: {
      flexShrink: 1,
      fontFamily: FONTS.bold,
      fontSize: 20,
      lineHeight: 28,
      color: colors.title,
    },
    title: { fontFamily: FONTS.bookItalic, fontSize: 16, lineHeight: 24, color: colors.text },
    line: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 21, color: colors.text },
    follow: {
      paddingVertical: 3,
      paddingHorizontal: 10,
      borderWidth: 1,
      borderColor: colors.accentColor,
      borderRadius: 5,
    },
    followText: { fontFamily: FONTS.medium, fontSize: 12, color: colors.accentColor },
    prices: { alignItems: 'flex-end' },
    price: { fontFamily: FONTS.medium, fontSize: 20, lineHeight: 28, color: colors.title },
    loanPrice: { fontFamily: FONTS.bookItalic, fontSize: 14, lineHeight: 24, color: colors.text },
  });
