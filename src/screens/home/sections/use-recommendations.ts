import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';

const open = () => NavigationService.navigate('ArtcastsRecommendation');

/** Opens the artcasts recommended to the user; undefined if there are none. */
export const useWayToRecommendations = () =>
  useAppSelector(({ layouts }) => layouts.artcastsRecommendationLayout?.ids.length) ? open : undefined;
