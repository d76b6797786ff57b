/*
 * Shows every theme in the store as a chip under a heading, and asks for the themes to be loaded
 * while that list is empty. A tap hands the whole theme to `onPress`. Without a handler of the
 * caller's own, the tap pushes the theme's page, with the route params that `toThemeParams`
 * builds. The caller owns the selection: the component keeps no state and only marks the chip
 * whose id matches `selectedThemeID`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { loadThemes } from '@/actions/load-art-metadata';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useLoadMissing } from '@/hooks/use-read';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import type { ArtTheme } from '@/models/theme';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE, translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { BASE_COLORS } from '@/theme/colors';

/** Route params of a theme's page. */
export const toThemeParams = (theme: ArtTheme, from?: string) => ({
  headerTitle: theme.name,
  backButton: translate('tabs').discover,
  data: theme,
  from,
});

interface ExploreThemesProps {
  /** The section in Home's published layout. */
  data?: DiscoverLayoutItem;
  /**
   * Leave it undefined where chips are plain links. Any other value turns them into toggles for
   * screen readers.
   */
  selectedThemeID?: ArtTheme['id'];
  style?: StyleProp<ViewStyle>;
  /** Defaults to opening the theme's page. */
  onPress?: (theme: ArtTheme) => void;
}

const openTheme = (theme: ArtTheme) => NavigationService.push('SearchResultByTheme', toThemeParams(theme));

/** All themes of art as small chips. */
export function ExploreThemes({ data, selectedThemeID, style, onPress = openTheme }: ExploreThemesProps) {
  const { colors } = useAppearance();
  const themes = useAppSelector(({ artMetadata }) => artMetadata.themes);
  // Runs before the check for `hidden`, because hooks must be called in the same order on each
  // render. A hidden section therefore still requests missing themes.
  useLoadMissing(!themes.length, loadThemes);

  if (data?.hidden) return null;
  // The title falls back with `||`, so an empty published title also gives the translated default.
  return (
    <View style={[styles.block, style]}>
      <Text
        role="heading"
        style={[styles.title, { color: colors.title }, data?.boldTitle && styles.boldTitle]}
      >
        {data?.title?.[LANGUAGE] || translate('titles').exploreMore}
      </Text>
      <View style={styles.chips}>
        {themes.map((theme) => {
          // With `selectedThemeID` 3, chip 3 gets `aria-pressed` true and the others false. With
          // undefined, the attribute is left out altogether.
          const isSelected = theme.id === selectedThemeID;
          return (
            <PressableOpacity
              key={theme.id}
              aria-pressed={selectedThemeID === undefined ? undefined : isSelected}
              onPress={() => onPress(theme)}
              style={[styles.chip, isSelected && styles.selected]}
            >
              <Text style={[styles.name, isSelected && styles.selectedName]}>{theme.name}</Text>
            </PressableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 40, paddingHorizontal: 20 },
  title: { fontFamily: FONTS.medium, fontSize: 22 },
  boldTitle: { fontFamily: FONTS.bold, fontSize: 30, letterSpacing: -0.75 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  chip: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: BASE_COLORS.easyGrey,
    backgroundColor: BASE_COLORS.lightBackground,
  },
  selected: { borderColor: '#2A2A2A', backgroundColor: '#2A2A2A' },
  name: { fontFamily: FONTS.medium, fontSize: 14, color: BASE_COLORS.blackText },
  selectedName: { color: BASE_COLORS.whiteBackground },
});
