import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HEADER_HEIGHT as CHIPS_HEIGHT } from '@/components/lists/theme-filters/theme-with-orientation-filters';
import { useCollapsibleHeader } from '@/hooks/use-collapsible-header';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { TabScrollProvider } from './tab-scroll';

interface TabsUnderHeaderProps {
  header: ReactElement;
  headerHeight: number;
  /** The tabs; their lists move the header through `useTabScroll`. */
  children: ReactElement;
}

/** A screen of tabs whose header and filter chips slide away while people scroll down. */
export function TabsUnderHeader({ header, headerHeight, children }: TabsUnderHeaderProps) {
  const [styles] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const { scrollHandler, showHeader, animatedHeaderStyles, animatedContentStyle, roomBelow, ...chips } =
    useCollapsibleHeader(headerHeight, CHIPS_HEIGHT);
  return (
    <View style={[styles.screen, { paddingTop: top || 10 }]}>
      <Animated.View onFocus={showHeader} style={[styles.header, { top: top || 10 }, animatedHeaderStyles]}>
        {header}
      </Animated.View>
      <Animated.View style={[styles.content, animatedContentStyle]}>
        <TabScrollProvider
          value={{
            scrollHandler,
            roomBelow,
            animatedHeaderStyles: chips.animatedSubHeaderStyles,
            animatedContentStyle: chips.animatedSubContentStyle,
          }}
        >
          {children}
        </TabScrollProvider>
      </Animated.View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { flex: 1 },
    // Above the content, which it precedes for the tab key and screen readers.
    header: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  });
