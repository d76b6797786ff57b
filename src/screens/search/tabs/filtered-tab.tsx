/*
 * Puts the theme and orientation filters above the list of a tab and moves both with the search
 * scroll. It holds no selection itself: a press goes to filters.choose, and the caller passes the
 * result back in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ThemeWithOrientationFilters } from '@/components/theme-filters/theme-with-orientation-filters';

import { useSearchScroll } from '../search-scroll';
import type { Filters } from './use-filters';

interface FilteredTabProps {
  filters: Filters;
  children: ReactNode;
}

/** A list under the chips that narrow it. */
export function FilteredTab({ filters, children }: FilteredTabProps) {
  // One style moves the filters and the other the list; they come from the same hook so that the
  // two stay in step.
  const { animatedHeaderStyles, animatedContentStyle } = useSearchScroll();
  return (
    <View style={styles.fill}>
      <ThemeWithOrientationFilters
        withOrientationFilters
        selectedTheme={filters.theme}
        selectedOrientation={filters.orientation}
        onPress={filters.choose}
        animatedStyles={animatedHeaderStyles}
      />
      <Animated.View style={[styles.fill, animatedContentStyle]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
