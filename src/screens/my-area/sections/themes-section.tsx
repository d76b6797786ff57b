/*
 * Shows the subscribed themes from the store as a section of pill-shaped buttons, each of which
 * opens its theme through openGenre. ListSection does the layout; it gets the keys, the pills, the
 * counter line and the shape of the placeholders from here.
 */
import { StyleSheet } from 'react-native';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { ArtTheme } from '@/models/theme';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { CountLine } from '../data-counter';
import { ListSection } from '../list-section';
import { openGenre } from '../open-genre';
import { PILL_HEIGHT } from '../unfilled-section';

const showAll = () =>
  NavigationService.navigate('FavoriteThemes', { context: APP_CONTEXTS.MY_AREA.MY_AREA_FAVORITE_GENRES });

/** All genres that the user follows. */
export function ThemesSection({ section }: { section: MyAreaLayoutItem }) {
  // The section passed on below is a copy with a limit of Infinity, which overrides a limit from
  // the layout without changing the layout's own object.
  const themes = useAppSelector(({ myArea }) => myArea.subscribedThemes);
  // Both forms go to CountLine, which is rendered from one theme on. At 0 the expression gives
  // false, for which React draws nothing.
  const { genre, genres } = translate('subtitles');
  return (
    <ListSection
      section={{ ...section, limit: Infinity }}
      items={themes}
      getKey={({ id }) => `theme-${id}`}
      renderCard={(theme) => <ThemePill theme={theme} />}
      onShowAll={showAll}
      renderCounter={({ length }) => length > 0 && <CountLine count={length} one={genre} many={genres} />}
      placeholder="pill"
    />
  );
}

function ThemePill({ theme }: { theme: ArtTheme }) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={() => openGenre(theme)} style={styles.pill}>
      <Text style={styles.name}>{theme.name}</Text>
    </PressableOpacity>
  );
}

/**
 * The height is shared with the pill placeholders of UnfilledSection, so a loaded pill is as high
 * as the shimmer it replaces. Half of it as the radius makes the ends round at whatever width the
 * name needs.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    pill: {
      justifyContent: 'center',
      height: PILL_HEIGHT,
      paddingHorizontal: hs(16),
      borderWidth: 0.5,
      borderColor: colors.filterTabBorder,
      borderRadius: PILL_HEIGHT / 2,
    },
    name: { fontFamily: FONTS.medium, fontSize: vs(16), letterSpacing: -0.1, color: colors.title },
  });
