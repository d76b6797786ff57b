/*
 * Turns a context of My area into a line such as "4 Artworks". The context picks a row of a table,
 * which holds the noun, the way to read the total from the content counters and the loaded lists
 * that can stand in for it. Until the lists of My area are marked as loaded, a shimmer takes the
 * place of the line. After that the number and both forms of the noun go to a plain line of text,
 * which also works with a count from elsewhere.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Shimmer } from '@/components/basics/shimmer';
import { Text } from '@/components/basics/text/text';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { ContentCountersState } from '@/store/content-counters';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

const { MY_AREA } = APP_CONTEXTS;

/**
 * Each noun is a key of the subtitles, and so is the noun with an "s" added, so a new one needs
 * both texts.
 */
type Noun = 'artwork' | 'artcast' | 'playlist' | 'catalog' | 'member';
type Lists = RootState['myArea'];
type Count = [
  noun: Noun,
  count: (counters: ContentCountersState) => number,
  held: (lists: Lists) => unknown[],
];

/**
 * The check with satisfies leaves the object its own keys, from which CountedContext is made.
 * Where a context covers several lists they are joined: 2 collected, 1 purchased and 3 transferred
 * artworks make 6.
 */
const COUNTS = {
  [MY_AREA.MY_AREA_FAVORITE_ARTWORKS]: [
    'artwork',
    (counters) => counters.favoritesCounter,
    ({ wishlist }) => wishlist,
  ],
  [MY_AREA.MY_AREA_VAULT]: [
    'artwork',
    (counters) => counters.vaultCounter,
    (lists) => [...lists.collectedArtworks, ...lists.purchasedArtworks, ...lists.transferredArtworks],
  ],
  [MY_AREA.MY_AREA_PORTFOLIO]: [
    'artwork',
    (counters) => counters.portfolioCounter,
    (lists) => [...lists.portfolio, ...lists.consigned],
  ],
  [MY_AREA.MY_AREA_ARTCASTS]: [
    'artcast',
    (counters) => counters.subscribedArtcastsCounter,
    (lists) => lists.subscribedArtcasts,
  ],
  [MY_AREA.MY_AREA_PLAYLISTS]: [
    'playlist',
    (counters) => counters.createdArtcastsCounter,
    ({ artcasts }) => artcasts,
  ],
  [MY_AREA.MY_AREA_CATALOGS]: [
    'catalog',
    (counters) => counters.subscribedCatalogsCounter + counters.createdCatalogsCounter,
    (lists) => [...lists.subscribedCatalogs, ...lists.catalogs],
  ],
  [MY_AREA.MY_AREA_FAVORITE_MEMBERS]: [
    'member',
    (counters) => counters.membersCounter,
    (lists) => lists.subscribedMembers,
  ],
} satisfies Record<string, Count>;

export type CountedContext = keyof typeof COUNTS;

/**
 * "4 Artworks": the total of a list whose first items the section shows. The request for the count can fail
 * alone: then it's the number loaded.
 */
export function DataCounter({ context }: { context: CountedContext }) {
  const [styles] = useStyles(createStyles);
  const [noun, select, hold]: Count = COUNTS[context];
  // A counter of 0 gives way to the loaded lists too: with 0 counted and 3 loaded the line says 3.
  // The selector returns a number, so the arrays joined on the way don't cause renders.
  const count = useAppSelector(
    ({ contentCounters, myArea }) => select(contentCounters) || hold(myArea).length,
  );
  const isLoaded = useAppSelector(({ myArea }) => myArea.loaded);
  if (!isLoaded) return <Shimmer style={styles.placeholder} />;
  return (
    <CountLine count={count} one={translate('subtitles')[noun]} many={translate('subtitles')[`${noun}s`]} />
  );
}

/**
 * Just 1 takes the singular; 0 takes the plural.
 */
export function CountLine({ count, one, many }: { count: number; one: string; many: string }) {
  const [styles] = useStyles(createStyles);
  return <Text style={styles.text}>{`${count} ${count === 1 ? one : many}`}</Text>;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    text: {
      marginHorizontal: hs(20),
      marginBottom: vs(15),
      fontFamily: FONTS.book,
      fontSize: vs(16),
      letterSpacing: -0.2,
      color: colors.subtitle,
    },
    placeholder: {
      width: '30%',
      height: vs(21),
      marginHorizontal: hs(20),
      marginBottom: vs(15),
      borderRadius: vs(10.5),
    },
  });
