import { loadThemes } from '@/actions/load-art-metadata';
import { PictureTile } from '@/components/cards/picture-tile/picture-tile';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import type { ArtTheme } from '@/models/theme';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { normilizeLink } from '@/view-models/media-links';

import { TileCarousel } from './tile-carousel';

const openTheme = (theme: ArtTheme) =>
  NavigationService.push('SearchResultByTheme', {
    headerTitle: theme.name,
    backButton: translate('from').overview,
    data: theme,
  });

interface ThemesListProps {
  data: DiscoverLayoutItem;
  isRefresh?: boolean;
}

/** The themes of art, on Home and on the overview of Search. */
export function ThemesList({ data, isRefresh = false }: ThemesListProps) {
  const themes = useAppSelector(({ artMetadata }) => artMetadata.themes);
  return (
    <TileCarousel
      data={data}
      items={themes}
      load={loadThemes}
      isRefresh={isRefresh}
      hasPlaceholder={false}
      onShowAll={() => NavigationService.navigate('SearchArtworks', {})}
      getKey={({ id }) => `theme-${id}`}
      renderTile={(theme, width) => (
        <PictureTile
          uri={normilizeLink(theme.thumbnail_path)}
          name={theme.name}
          width={width}
          aspectRatio={2}
          borderRadius={16}
          shade={0.25}
          onPress={() => openTheme(theme)}
        />
      )}
    />
  );
}
