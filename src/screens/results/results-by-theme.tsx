import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { searchArtcasts, searchArtworks, searchCatalogs } from '@/api/search';
import { ExploreThemes, toThemeParams } from '@/components/cards/explore-themes';
import type { ArtTheme } from '@/models/theme';
import { type PageNavigation, useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import { ResultScreen } from './result-screen';
import { ResultTabs } from './result-tabs';
import { ThemeHeader } from './theme-header';

const FIRST_TABS: Partial<Record<string, 'Artcasts' | 'Catalogs'>> = {
  artcasts: 'Artcasts',
  catalogs: 'Catalogs',
};

const NO_THEME: ArtTheme = { id: 0, name: '', thumbnail_path: '' };

/** What there is of a theme, found by its name. */
export function ResultsByTheme() {
  const navigation = useNavigation<PageNavigation<'SearchResultByTheme'>>();
  const { colors } = useAppearance();
  const { data: theme = NO_THEME, backButton, from = '' } = useParams('SearchResultByTheme');
  const { name } = theme;
  return (
    <ResultScreen header={<ThemeHeader theme={theme} backButton={backButton || translate('buttons').back} />}>
      <ResultTabs
        subject={name}
        sources={{
          artworks: (limit, offset) => searchArtworks(name, limit, offset),
          artcasts: (limit, offset) => searchArtcasts(name, limit, offset),
          catalogs: (limit, offset) => searchCatalogs(name, limit, offset),
        }}
        initialTab={FIRST_TABS[from]}
        labelColors={{ active: colors.text, inactive: colors.dark }}
        endNote={
          <ExploreThemes
            selectedThemeID={theme.id}
            style={styles.themes}
            // Changes this page instead of pushing another, which people would have to close one by one.
            onPress={(chosen) => navigation.setParams(toThemeParams(chosen))}
          />
        }
      />
    </ResultScreen>
  );
}

// The lists add the rest of the side padding.
const styles = StyleSheet.create({ themes: { paddingHorizontal: 10 } });
