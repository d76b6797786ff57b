/*
 * Draws the top of a search page: the title with a back button, the search field and, if given, a
 * row of chips. The query and the selected chip belong to the caller; edits go back through
 * `setQuery` and the chip props. While locked, the field and the chips stay visible but dimmed,
 * and the back button still works.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { Filters, type FiltersProps } from '@/components/controls/filters/filters';
import { SearchInput } from '@/components/menus/add-to-playlist/search-input';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface SearchHeaderProps {
  /**
   * Comes before the slash and the word for search; without it the name of the user's own area is
   * shown.
   */
  title?: string;
  query: string;
  setQuery: (query: string) => void;
  /** No chip row without them. */
  chips?: FiltersProps;
  /** Neither field nor chips can be used for now. */
  isLocked?: boolean;
}

/** The field and the chips of the searches in the user's own content. */
export function SearchHeader({
  title = translate('titles').myArea,
  query,
  setQuery,
  chips,
  isLocked = false,
}: SearchHeaderProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // Without an inset the bar gets 20 points of padding at the top; otherwise it gets 10 more than
  // the inset, so 47 gives 57.
  const { top } = useSafeAreaInsets();
  // Locking takes several props together: `inert` keeps the keyboard focus out on the web,
  // `aria-hidden` hides the tools from screen readers, and the `locked` style stops touches and
  // dims them.
  return (
    <View>
      <View style={[styles.bar, { paddingTop: top ? top + 10 : 20 }]}>
        <ScreenTitle numberOfLines={1} style={styles.title}>
          {title}
          <Text style={styles.search}>{` / ${translate('titles').search}`}</Text>
        </ScreenTitle>
        <PressableOpacity
          aria-label={translate('buttons').back}
          hitSlop={10}
          onPress={NavigationService.back}
          style={styles.back}
        >
          <Icon name="chevron-left" size={vs(26)} color={accentColor} />
        </PressableOpacity>
      </View>
      <View inert={isLocked} aria-hidden={isLocked} style={[styles.tools, isLocked && styles.locked]}>
        <View style={styles.field}>
          <SearchInput
            canClear
            value={query}
            setValue={setQuery}
            placeholder={translate('placeholders').searchArtworksArtists}
          />
        </View>
        {chips && <Filters {...chips} contentContainerStyle={styles.chips} />}
      </View>
    </View>
  );
}

/**
 * The back button is positioned absolutely and takes no room beside the title. The title's side
 * margins of 36 therefore have to exceed the icon's width of 26, or a long title would run under
 * it; having them on both sides keeps the title centred.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: { justifyContent: 'center', paddingHorizontal: hs(20), paddingBottom: 10 },
    title: {
      marginHorizontal: vs(36),
      textAlign: 'center',
      fontFamily: FONTS.bold,
      fontSize: vs(16),
      lineHeight: vs(26),
      color: colors.title,
    },
    search: { fontFamily: FONTS.book },
    back: { position: 'absolute', left: hs(20), bottom: 10 },
    tools: { gap: 10, paddingBottom: 10 },
    locked: { opacity: 0.5, pointerEvents: 'none' },
    field: { marginHorizontal: hs(20) },
    chips: { paddingHorizontal: hs(16) },
  });
