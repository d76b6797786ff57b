/** Previews of the other tabs, with buttons that open them. */
import { ARTWORK_CARD } from '@/components/cards/artwork-card/card-size';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { openListedArtwork } from '@/components/cards/artwork-card/open-listed-artwork';
import { ShowMoreCard } from '@/components/cards/artwork-card/show-more-card';
import { CardRow, type CardRowProps } from '@/components/cards/browse-carousel/card-row';
import { ArtcastCard } from '@/components/cards/channel-card/artcast-card';
import { FIXED_WIDTHS } from '@/components/cards/channel-card/card-sizes';
import { CatalogCard } from '@/components/cards/channel-card/catalog-card';
import { MoreCard } from '@/components/cards/channel-card/more-card';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { isArtFan } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { LANGUAGE, translate } from '@/strings/translate';

import { useMember } from '../member-context';

const { USER_ABOUT_PLAYLISTS, USER_ABOUT_ARTCASTS } = APP_CONTEXTS.USER;

/**
 * Read once, when the module loads, and shared by the three previews.
 */
const texts = translate('memberAboutPage');
const from = translate('screensNames').member;

/**
 * Picks what differs between the previews; the remaining props of CardRow are set in Featured.
 */
interface FeaturedProps<Item> extends Pick<
  CardRowProps<Item>,
  'items' | 'cardWidth' | 'renderCard' | 'end' | 'onShowAll'
> {
  title: string;
}

/**
 * The type parameter asks for a numeric id, because getKey turns it into the card's key; ids must
 * therefore be unique within a list.
 */
function Featured<Item extends { id: number }>({ title, ...row }: FeaturedProps<Item>) {
  const { items } = row;
  // Without items neither the title nor the end card appears. That also keeps showAll from aiming
  // at a tab that isn't there, as MemberPage registers these tabs only for lists with items.
  if (!items.length) return null;
  // The title goes in as a record with the current LANGUAGE as its key, and twelve items make it
  // end in (12). The props after the spread win over those in row.
  return (
    <CardRow
      {...row}
      data={{ type: '', title: { [LANGUAGE]: `${title} (${items.length})` } }}
      getKey={({ id }) => String(id)}
      hasBoldTitle={false}
      hasButton={false}
    />
  );
}

export function FeaturedArtworks() {
  const { artworks, isSignedIn, origins } = useMember();
  const showAll = () => NavigationService.navigate('MemberArtworks');
  // Tells openListedArtwork which list a tap came from: all the artworks and, added per card, the
  // index of the tapped one. The origin is undefined if the page has no origins.
  const place = { artworks, from, origin: origins?.MEMBER_ARTWORKS_CAROUSEL };
  return (
    <Featured
      title={texts.featuredArtworks}
      items={artworks}
      cardWidth={ARTWORK_CARD.width}
      renderCard={(artwork, index) => (
        <HorizontalSquareCard
          {...artwork}
          isUserAuthorized={isSignedIn}
          onPress={() => openListedArtwork(artwork, { ...place, index }, isSignedIn)}
        />
      )}
      end={<ShowMoreCard onPress={showAll} />}
      onShowAll={showAll}
    />
  );
}

export function FeaturedArtcasts() {
  const { member, artcasts, isSignedIn, origins } = useMember();
  // Only the first title decides, as in MemberPage and Artcasts. Keep the three alike, or the
  // preview could say playlists while its tab says artcasts. A member without titles passes
  // undefined.
  const isFan = isArtFan(member.titles?.[0]);
  const showAll = () => NavigationService.navigate('MemberArtcasts');
  return (
    <Featured
      title={isFan ? texts.featuredPlaylists : texts.featuredArtcasts}
      items={artcasts}
      cardWidth={FIXED_WIDTHS.medium}
      renderCard={(artcast) => (
        <ArtcastCard
          data={artcast}
          size="medium"
          context={isFan ? USER_ABOUT_PLAYLISTS : USER_ABOUT_ARTCASTS}
          from={from}
          origin={origins?.MEMBER_ARTCASTS_CAROUSEL}
          isUserAuthorized={isSignedIn}
        />
      )}
      end={<MoreCard onPress={showAll} />}
      onShowAll={showAll}
    />
  );
}

export function FeaturedCatalogs() {
  const { catalogs, isSignedIn, origins } = useMember();
  // The route name must match the one MemberPage gives its catalogs tab.
  const showAll = () => NavigationService.navigate('MemberCatalogs');
  return (
    <Featured
      title={texts.featuredCatalogs}
      items={catalogs}
      cardWidth={FIXED_WIDTHS.medium}
      renderCard={(catalog) => (
        <CatalogCard
          data={catalog}
          size="medium"
          from={from}
          origin={origins?.MEMBER_CATALOGS_CAROUSEL}
          isUserAuthorized={isSignedIn}
        />
      )}
      end={<MoreCard onPress={showAll} />}
      onShowAll={showAll}
    />
  );
}
