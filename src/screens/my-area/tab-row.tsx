/*
 * Draws the tab bar of a top tab navigator as a scrolling row of chips above a thin line. The
 * routes and the selected index come from the navigator, the visibility of the chips from the My
 * area context, and the store tells whether they react to a press.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Chip } from '@/components/controls/filters/chip';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { useAppSelector } from '@/store/hooks';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs } from '@/theme/metrics';

import { useMyAreaContext } from './my-area-context';

/** The tabs as chips; the header's filter button shows and hides them. */
export function TabRow({ state, descriptors }: MaterialTopTabBarProps) {
  const [styles] = useStyles(createStyles);
  const { areTabsVisible } = useMyAreaContext();
  // Until this is true the chips get no onPress. useMyArea sets it when the newest load is through
  // with the profile, the counters and the sections.
  const isLoaded = useAppSelector(({ myArea }) => myArea.loaded);
  return (
    <View>
      {areTabsVisible && (
        <ScrollView
          horizontal
          role="toolbar"
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.chips}
        >
          {state.routes.map(({ key, name }, index) => (
            <Chip
              key={key}
              text={descriptors[key].options.title ?? name}
              look={index === state.index ? 'active' : 'plain'}
              onPress={isLoaded ? () => NavigationService.navigate(name as RouteName) : undefined}
              style={styles.chip}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.line} />
    </View>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the row at its height of 74, where chips of 44
 * are centred with 15 above and below.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexGrow: 0, height: 74 },
    chips: { alignItems: 'center', paddingHorizontal: hs(16) },
    chip: { height: 44 },
    line: { height: 0.5, marginTop: 8, backgroundColor: colors.lightGreyText },
  });
