/*
 * Shows a menu row that fetches the first work and then opens the tour with it, marked as loading
 * meanwhile.
 */
import { getArworkByMarketOrder, isArtwork } from '@/api/content';
import { MenuButton } from '@/components/controls/menu-button';
import { useOneRun } from '@/hooks/use-one-run';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import { rememberPlace } from '@/routes/place';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

/** Opens a tour of the featured works; hidden until Home has loaded. */
export function ArtTourRow() {
  const isReady = useAppSelector(({ discover }) => discover.artcastsLoaded);
  const { isRunning: isOpening, run } = useOneRun();
  // Stands after the hooks, since React needs the same hooks to run on each render.
  if (!isReady) return null;

  const open = async () => {
    // Taken before the await, so it stands for the place of the tap. After the request here() may
    // give nothing, and then no tour is opened.
    const here = rememberPlace();
    const first = await getArworkByMarketOrder(0);
    here()?.push('ArtTour', {
      origin: ANALYTICS_ORIGINS.SETTINGS,
      context: ART_TOUR_CONTEXTS.SETTIGNS,
      // Without the first work, the tour loads it itself.
      arts: isArtwork(first) ? [first] : [],
      title: translate('menu').featuredArtworks,
    });
  };
  return (
    <MenuButton
      text={translate('menu').artTour}
      iconLeft="tour"
      iconRight="chevron-right"
      onPress={() => run(open)}
      isLoading={isOpening}
    />
  );
}
