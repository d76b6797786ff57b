import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenHeader } from '@/components/headers/screen-header/screen-header';
import { useHeaderScroll } from '@/components/headers/screen-header/use-header-scroll';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface OwnListScreenProps extends Omit<ComponentProps<typeof ScreenHeader>, 'scrollY'> {
  /** The list. It has to use the handler, which collapses the header. */
  renderList: (scrollHandler: ReturnType<typeof useHeaderScroll>['scrollHandler']) => ReactElement;
  /** What floats over the list. */
  children?: ReactNode;
}

/** The full page of one of the user's own lists. */
export function OwnListScreen({ renderList, children, ...header }: OwnListScreenProps) {
  const [styles] = useStyles(createStyles);
  const { scrollY, scrollHandler } = useHeaderScroll();
  // Each filter starts at the top, but a list that reloads or is short sends no scroll event.
  useDidUpdate(() => scrollY.set(0), [header.selectedFilter?.key]);
  return (
    <View style={styles.screen}>
      <ScreenHeader {...header} scrollY={scrollY} />
      {renderList(scrollHandler)}
      {children}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.background } });
