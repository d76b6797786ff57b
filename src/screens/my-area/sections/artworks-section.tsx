/*
 * Draws the My area strips that consist of works: portfolio, vault and saved works. Each exported
 * section takes its works from the store and adds a context, an analytics origin and the screen
 * with the whole list; a shared component turns these into cards, a counter and the way to that
 * screen. Portfolio and vault also supply an upload row for when they are empty, which can open an
 * explanation of media items.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { AddContentButton } from '@/components/controls/add-content-button';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { isPortfolioAvailable } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { selecetFavorites, selectPortfolioByKey, selectVaultByKey } from '@/store/my-area-selectors';
import { translate } from '@/strings/translate';
import { vs } from '@/theme/metrics';

import { SectionBand } from '../card-strip';
import { DataCounter } from '../data-counter';
import { ListSection } from '../list-section';
import { MoreSectionCard } from '../more-card';
import { AboutMediaModal } from './about-media-modal';
import { SectionArtworkCard } from './artwork-card';

const { MY_AREA_PORTFOLIO, MY_AREA_VAULT, MY_AREA_FAVORITE_ARTWORKS } = APP_CONTEXTS.MY_AREA;
const { MY_AREA_ARTWORKS_CAROUSEL, MY_AREA_FAVORITES } = ANALYTICS_ORIGINS;

interface SectionProps {
  section: MyAreaLayoutItem;
}

interface ArtworksSectionProps extends SectionProps {
  artworks: Artwork[];
  context: typeof MY_AREA_PORTFOLIO | typeof MY_AREA_VAULT | typeof MY_AREA_FAVORITE_ARTWORKS;
  /** For analytics. */
  origin: string;
  /**
   * Runs from the card at the end of the strip as well as from the section itself.
   */
  onShowAll: () => void;
  empty?: ReactNode;
}

/**
 * The cards get `shown`, the works that the section displays, because the card type depends on
 * their number: 4 shown works give large cards, 5 give thumbnails. The context goes to the cards
 * and the counter alike, so both refer to the same list.
 */
function ArtworksSection({ section, artworks, context, origin, onShowAll, empty }: ArtworksSectionProps) {
  return (
    <ListSection
      section={section}
      items={artworks}
      getKey={({ id }) => `artwork-${id}`}
      renderCard={(artwork, shown) => (
        <SectionArtworkCard artwork={artwork} artworks={shown} context={context} origin={origin} />
      )}
      more={<MoreSectionCard onPress={onShowAll} />}
      onShowAll={onShowAll}
      renderCounter={() => <DataCounter context={context} />}
      empty={empty}
    />
  );
}

/** The upload button of an empty portfolio or vault. */
function UploadRow({ context }: { context: typeof MY_AREA_PORTFOLIO | typeof MY_AREA_VAULT }) {
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Both opens and closes: the button's info press and the modal's close requests share it.
  const toggleInfo = () => setIsInfoOpen(!isInfoOpen);
  return (
    <>
      <AddContentButton context={context} containerStyles={styles.upload} onInfoPress={toggleInfo} />
      <SectionBand />
      <AboutMediaModal isOpened={isInfoOpen} toggleModal={toggleInfo} />
    </>
  );
}

export function PortfolioSection({ section }: SectionProps) {
  const artworks = useAppSelector((state) => selectPortfolioByKey(state));
  const isAvailable = useAppSelector(({ userData }) =>
    isPortfolioAvailable(userData.title, userData.organization_type),
  );
  // Has to stay below the selectors. React needs the same hooks on every render, and the
  // availability can change with the user's title or organization type.
  if (!isAvailable) return null;
  return (
    <ArtworksSection
      section={section}
      artworks={artworks}
      context={MY_AREA_PORTFOLIO}
      origin={MY_AREA_ARTWORKS_CAROUSEL}
      onShowAll={() => NavigationService.navigate('MyPortfolio')}
      empty={<UploadRow context={MY_AREA_PORTFOLIO} />}
    />
  );
}

/**
 * Unlike the portfolio, this section doesn't depend on the user's title or organization type.
 */
export function VaultSection({ section }: SectionProps) {
  return (
    <ArtworksSection
      section={section}
      artworks={useAppSelector((state) => selectVaultByKey(state))}
      context={MY_AREA_VAULT}
      origin={MY_AREA_ARTWORKS_CAROUSEL}
      onShowAll={() => NavigationService.navigate('MyVault')}
      empty={<UploadRow context={MY_AREA_VAULT} />}
    />
  );
}

/**
 * Passes no `empty` content, so `ListSection` alone decides what a user without saved works sees.
 */
export function SavedArtworksSection({ section }: SectionProps) {
  // The screen with the whole list reads `from` to choose its back label.
  const params = { context: MY_AREA_FAVORITE_ARTWORKS, from: translate('from').myArea };
  return (
    <ArtworksSection
      section={section}
      artworks={useAppSelector(selecetFavorites)}
      context={MY_AREA_FAVORITE_ARTWORKS}
      origin={MY_AREA_FAVORITES}
      onShowAll={() => NavigationService.navigate('FavoriteArtworks', params)}
    />
  );
}

const styles = StyleSheet.create({ upload: { marginVertical: vs(15) } });
