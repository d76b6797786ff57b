import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';

const open = () => NavigationService.navigate('ArtcastsRecommendation');

/** The way to the artcasts that are recommended to the person; none where there aren't any. */
export const useWayToRecommendations = () =>
  useAppSelector(({ layouts }) => layouts.artcastsRecommendationLayout?.ids.length) ? open : undefined;
