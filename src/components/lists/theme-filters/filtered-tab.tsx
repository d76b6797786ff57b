import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTabScroll } from '@/components/lists/top-tabs/tab-scroll';

import { ThemeWithOrientationFilters } from './theme-with-orientation-filters';
import type { Filters } from './use-filters';

interface FilteredTabProps {
  filters: Filters;
  /** Beside the first and the last chip. */
  inset?: number;
  children: ReactNode;
}

/** A list below its filter chips. */
export function FilteredTab({ filters, inset, children }: FilteredTabProps) {
  const { animatedHeaderStyles, animatedContentStyle } = useTabScroll();
  return (
    <View style={styles.fill}>
      <ThemeWithOrientationFilters
        withOrientationFilters
        selectedTheme={filters.theme}
        selectedOrientation={filters.orientation}
        onPress={filters.choose}
        contentContainerStyle={inset !== undefined && { paddingHorizontal: inset }}
        animatedStyles={animatedHeaderStyles}
      />
      <Animated.View style={[styles.fill, animatedContentStyle]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
