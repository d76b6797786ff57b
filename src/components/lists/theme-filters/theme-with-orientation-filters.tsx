import { Fragment, useRef } from 'react';
import { PixelRatio, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { loadThemes } from '@/actions/load-art-metadata';
import { Chip, type ChipLook } from '@/components/controls/filters/chip';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useLoadMissing } from '@/hooks/use-read';
import { ORIENTATION_FILTERS, type OrientationFilter } from '@/models/orientation-filters';
import type { ArtTheme } from '@/models/theme';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, isIOS, vs } from '@/theme/metrics';

const ROW_HEIGHT = 40 * PixelRatio.getFontScale();

/** The row with its margins, for headers that slide it away. */
export const HEADER_HEIGHT = ROW_HEIGHT + 20;

export type ThemeFilter = ArtTheme | null;

interface ThemeWithOrientationFiltersProps {
  /** Called on every press; without it a theme opens its own page. */
  onPress?: (theme: ThemeFilter, orientation: OrientationFilter | null) => void;
  selectedTheme?: ThemeFilter;
  selectedOrientation?: OrientationFilter | null;
  withOrientationFilters?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Slides the row away together with the header above it. */
  animatedStyles?: AnimatedStyle<ViewStyle>;
  /** Passed on to the page of a theme. */
  from?: string;
  backButton?: string;
}

/** Chips that filter a list by theme and orientation. The list keeps the selection. */
export function ThemeWithOrientationFilters({
  onPress,
  selectedTheme = null,
  selectedOrientation = null,
  withOrientationFilters = false,
  contentContainerStyle,
  animatedStyles,
  from,
  backButton = translate('tabs').discover,
}: ThemeWithOrientationFiltersProps) {
  const [styles] = useStyles(createStyles);
  const themes = useAppSelector(({ artMetadata }) => artMetadata.themes);
  const row = useRef<ScrollView>(null);
  useLoadMissing(!themes.length, loadThemes);

  // Selected chips move to the start of the row, which may be out of view.
  useDidUpdate(
    () => row.current?.scrollTo({ x: 0, animated: false }),
    [selectedTheme?.id, selectedOrientation?.name],
  );

  const pressOrientation = (orientation: OrientationFilter) => {
    if (orientation.type === 'all') return onPress?.(null, null);
    onPress?.(selectedTheme, orientation.name === selectedOrientation?.name ? null : orientation);
  };

  const pressTheme = (theme: ArtTheme) => {
    if (!onPress) {
      const params = { headerTitle: theme.name, from, backButton, data: theme };
      return NavigationService.push('SearchResultByTheme', params);
    }
    if (theme.id === selectedTheme?.id) return onPress(null, selectedOrientation);
    onPress(theme, selectedOrientation);
  };

  const orientations = ORIENTATION_FILTERS.filter(({ type, name }) =>
    type === 'all'
      ? !selectedTheme && !selectedOrientation
      : !selectedOrientation || name === selectedOrientation.name,
  );
  const themeLook = (): ChipLook => {
    if (selectedTheme) return selectedOrientation ? 'grey' : 'active';
    return selectedOrientation ? 'italic' : 'plain';
  };

  return (
    <Animated.View
      style={[
        styles.strip,
        animatedStyles && styles.fixedHeight,
        isIOS && animatedStyles && [styles.overlay, animatedStyles],
      ]}
    >
      <ScrollView
        ref={row}
        horizontal
        role="toolbar"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.row}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {withOrientationFilters &&
          orientations.map((orientation, index) => (
            <Fragment key={orientation.name}>
              <Chip
                text={orientation.name}
                look={orientation.type === 'all' || selectedOrientation ? 'active' : 'plain'}
                isSelected={Boolean(selectedOrientation)}
                onPress={() => pressOrientation(orientation)}
              />
              {(orientation.type === 'all' || index === orientations.length - 1) && (
                <View style={styles.separator} />
              )}
            </Fragment>
          ))}
        {themes
          .filter(({ id }) => !selectedTheme || id === selectedTheme.id)
          .map((theme) => (
            <Chip
              key={theme.id}
              text={theme.name}
              look={themeLook()}
              isSelected={Boolean(selectedTheme)}
              onPress={() => pressTheme(theme)}
            />
          ))}
      </ScrollView>
    </Animated.View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    strip: { backgroundColor: colors.background },
    fixedHeight: { height: HEADER_HEIGHT },
    overlay: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
    row: { flexGrow: 0, height: ROW_HEIGHT, marginVertical: 10 },
    content: { alignItems: 'center', paddingHorizontal: hs(16) },
    separator: {
      width: hs(2),
      height: vs(24),
      marginHorizontal: hs(12),
      borderRadius: 1.5,
      backgroundColor: colors.dustyGrey,
    },
  });
