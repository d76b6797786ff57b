/*
 * Builds the block of rows with similar art from one reference work and, if there is one, a
 * channel. `SimilarContent` decides whether anything is shown and picks the reference; `Similar`
 * then loads the lists and lays out the rows. Each row hides itself while its list is missing or
 * empty, so rows appear as their data arrives. Card presses push the carousel with the whole row,
 * and a row's header and closing card push the matching full list.
 */
import { StyleSheet, View } from 'react-native';

import { ARTWORK_CARD } from '@/components/cards/artwork-card/card-size';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { ShowMoreCard } from '@/components/cards/artwork-card/show-more-card';
import { ArtcastCard } from '@/components/cards/channel-card/artcast-card';
import { FIXED_WIDTHS } from '@/components/cards/channel-card/card-sizes';
import { MoreCard } from '@/components/cards/channel-card/more-card';
import { RelatedTags } from '@/components/controls/keywords/related-tags';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { genreTypes, mediaCategories } from '@/models/artwork-codes';
import type { Channel } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import { isOrganization } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getRelatedTags } from '@/view-models/artwork';
import { getRelatedTags as getChannelTags } from '@/view-models/channel';

import { SimilarCarousel } from './similar-carousel';
import { authorOf, genreOf, useSimilarContent } from './use-similar-content';

interface SimilarContentProps {
  /** The page's artwork; undefined on an artcast's page. */
  artworkData?: Artwork;
  /** The page's artcast, or the channel that the artwork was opened from. */
  channelData?: Channel;
  /** Works of the channel that the artwork was opened from. */
  artworksFromChannel?: Artwork[];
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** Tells the page why it is left, for analytics. */
  setLeaveOrigin?: (origin: string) => void;
  /** Called with the work's index in `artworksFromChannel`. */
  onArtworkFromSameChannelPress?: (index: number) => void;
}

/**
 * Favourite artworks are taken out of the own contexts, so similar content still appears there.
 * The remaining values of `MY_AREA` suppress it.
 */
const { MY_AREA_FAVORITE_ARTWORKS, ...OWN_CONTEXTS } = APP_CONTEXTS.MY_AREA;
/**
 * Typed as unknown so that `includes` accepts any string, or undefined, as `context`.
 */
const OWN: readonly unknown[] = Object.values(OWN_CONTEXTS);

/** Similar art, at the end of the pages of works and artcasts. Not shown for the person's own content. */
export function SimilarContent(props: SimilarContentProps) {
  const { artworkData, channelData, context } = props;
  // On an artcast's page, the channel's first work stands for the channel: its author, genre and
  // category drive the artwork rows.
  const reference = artworkData ?? getChannelAWs(channelData)[0];
  // Returning here, before `Similar` mounts, means that nothing is requested for own content and
  // that `Similar` can rely on a reference.
  if (OWN.includes(context) || !reference) return null;
  return <Similar {...props} reference={reference} />;
}

/**
 * Chosen by whether a channel is given, not by the page. A work opened from a channel therefore
 * reports the artcast origins too.
 */
const originsFor = (isInChannel: boolean) =>
  isInChannel
    ? {
        byAuthor: ANALYTICS_ORIGINS.SIMILAR_CONTENT_BY_ARTIST_ARTCAST,
        byGenre: ANALYTICS_ORIGINS.SIMILAR_CONTENT_FROM_GENRE_ARTCAST,
        byCategory: ANALYTICS_ORIGINS.SIMILAR_CONTENT_FROM_MEDIA_TYPE_ARTCAST,
      }
    : {
        byAuthor: ANALYTICS_ORIGINS.SIMILAR_CONTENT_BY_ARTIST_ARTWORK,
        byGenre: ANALYTICS_ORIGINS.SIMILAR_CONTENT_FROM_GENRE_ARTWORK,
        byCategory: ANALYTICS_ORIGINS.SIMILAR_CONTENT_FROM_MEDIA_TYPE_ARTWORK,
      };

/**
 * Gives undefined for a missing or unknown id, which the row titles replace with an empty string.
 */
const genreText = (id?: string) => genreTypes.find((genre) => genre.id === id)?.text;

function Similar({
  artworkData,
  channelData,
  artworksFromChannel,
  setLeaveOrigin,
  onArtworkFromSameChannelPress,
  reference,
}: SimilarContentProps & { reference: Artwork }) {
  const [styles] = useStyles(createStyles);
  const { byAuthor, byGenre, byCategory, artcasts } = useSimilarContent(reference, channelData);
  // Undefined until the categories are in the store, or if none has the work's code. The category
  // row below works in both cases.
  const category = useAppSelector(({ artMetadata }) =>
    artMetadata.categories.find(({ code }) => code === reference.category),
  );
  const titles = translate('titles');
  const names = translate('screensNames');

  const author = authorOf(reference);
  // The author may be the artist or the uploader, hence the `in` check before reading `titles`.
  // Only the first title decides between "presented by" and "by" in the row's heading.
  const isPresenter = 'titles' in author && isOrganization(author.titles?.[0]);
  const isArtcast = channelData?.type === 'AC';
  // Names the page being left. The artwork comes first: a work opened from an artcast gives the
  // artwork's name, not the artcast's.
  const from = artworkData ? names.artwork : isArtcast ? names.artcast : names.catalog;
  const origins = originsFor(Boolean(channelData));
  // Tags follow the same priority: the work's if there is one, otherwise the channel's.
  const tags = artworkData ? getRelatedTags(artworkData) : channelData ? getChannelTags(channelData) : [];
  // The built-in list supplies a name while the store has no matching category.
  const categoryName = category?.name ?? mediaCategories.find(({ id }) => id === reference.category)?.text;
  // Two genres are kept apart: the work's style names the artwork row, and the channel's genre
  // names the artcast row. They can differ on one page.
  const artworkGenre = reference.extra_metadata.style;
  const channelGenre = genreOf(channelData);

  // Props shared by the author, genre and category rows, which differ only in origin, items, title
  // and target. They are spread first, so a row can override them.
  const artworkRow = (origin: string) => ({
    cardWidth: ARTWORK_CARD.width,
    // The pushed page receives the full row plus the index, so `index` must refer to this very
    // array.
    renderCard: (artwork: Artwork, index: number, artworks: Artwork[]) => (
      <HorizontalSquareCard
        {...artwork}
        onPress={() =>
          NavigationService.push('ArtworksCarousel', {
            artworks,
            index,
            relatesTo: artwork.relatesTo,
            data: artwork,
            origin,
            from,
          })
        }
      />
    ),
    renderMoreCard: (onPress: () => void) => <ShowMoreCard onPress={onPress} />,
  });

  // The first row exists only on a work's page. It marks the current work and reports an index to
  // the page instead of pushing a new one. In the category row, `onMorePress` stays undefined
  // without a stored category, because the target page needs the whole object. That row then has a
  // plain header and no closing card, but still shows its works.
  return (
    <View style={styles.block}>
      {artworkData && (
        <SimilarCarousel
          items={artworksFromChannel}
          title={`${titles.moreFrom} ${channelData?.name ?? ''}`}
          subtitle={`${isArtcast ? titles.artcastBy : titles.catalogBy} ${
            channelData?.curated_by || channelData?.creator?.display_name || ''
          }`}
          cardWidth={ARTWORK_CARD.width}
          renderCard={(artwork, index) => (
            <HorizontalSquareCard
              {...artwork}
              selectedArtwork={artwork.id === artworkData.id}
              onPress={() => onArtworkFromSameChannelPress?.(index)}
            />
          )}
        />
      )}
      <SimilarCarousel
        {...artworkRow(origins.byAuthor)}
        items={byAuthor}
        title={`${isPresenter ? titles.otherWorksPresentedBy : titles.otherWorksBy} ${author.display_name}`}
        onMorePress={() =>
          NavigationService.push('ArtworksByUser', {
            userName: author.display_name,
            userID: author.user_id,
          })
        }
      />
      <SimilarCarousel
        items={artcasts}
        title={`${titles.otherArtcastsBySame} ${genreText(channelGenre) ?? ''}`}
        cardWidth={FIXED_WIDTHS.medium}
        renderCard={(artcast) => <ArtcastCard data={artcast} size="medium" from={from} />}
        renderMoreCard={(onPress) => <MoreCard size="medium" onPress={onPress} />}
        onMorePress={() =>
          NavigationService.push('SearchResultByGenre', {
            genreName: genreText(channelGenre),
            genreID: channelGenre,
            from: names.artcast,
          })
        }
      />
      <SimilarCarousel
        {...artworkRow(origins.byGenre)}
        items={byGenre}
        title={`${titles.otherWorksFrom} ${genreText(artworkGenre) ?? ''}`}
        onMorePress={() =>
          NavigationService.push('SearchResultByGenre', {
            genreName: genreText(artworkGenre),
            genreID: artworkGenre,
          })
        }
      />
      <SimilarCarousel
        {...artworkRow(origins.byCategory)}
        items={byCategory}
        title={`${titles.otherWorksFrom} ${categoryName ?? ''}`}
        onMorePress={
          category && (() => NavigationService.push('SearchResultByMediaType', { data: category }))
        }
      />
      {tags.length > 0 && (
        <RelatedTags tags={tags} setLeaveOrigin={setLeaveOrigin} containerStyles={styles.tags} />
      )}
    </View>
  );
}

/**
 * `gap` spaces only the children that render, so hidden rows leave no double spacing.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    block: {
      gap: 30,
      paddingTop: 30,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.separator,
    },
    tags: { paddingHorizontal: 20 },
  });
