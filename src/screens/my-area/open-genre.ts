import type { ArtTheme } from '@/models/theme';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';

/** Shows what there is of the genre. */
export const openGenre = (genre: ArtTheme) =>
  NavigationService.push('SearchResultByTheme', {
    headerTitle: genre.name,
    backButton: translate('buttons').back,
    data: genre,
  });
