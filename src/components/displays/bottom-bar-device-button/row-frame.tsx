/*
 * Pins its children to the right edge, above the tab bar and the bottom inset. The outer view
 * holds the position and the animated width; the inner one holds the look and takes the touches.
 * With a row, width, form and drag gesture come from useRowForm.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CHILDREN_ONLY } from '@/components/basics/children-only';
import type { useRowForm } from '@/components/basics/row-form/use-row-form';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { COLLAPSED_PLAYER_HEIGHT, COLLAPSED_PLAYER_MARGIN_HORIZONTAL, TAB_BAR_HEIGHT } from '@/theme/metrics';

export type Row = ReturnType<typeof useRowForm>;

/**
 * Gap between the row and the tab bar.
 */
const ABOVE_TABS = 8;

interface RowFrameProps {
  /** Gives the frame its width and lets people swipe it aside. Without it the frame fits its content. */
  row?: Row;
  children: ReactNode;
}

/** Same position and height as the collapsed player. */
export function RowFrame({ row, children }: RowFrameProps) {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const width = row?.width;
  // Reads the shared value inside the animated style, so dragging resizes the frame without a new
  // render. The value is a percentage of the parent: 40 gives '40%'. Without a row the style stays
  // empty.
  const wide = useAnimatedStyle(() => (width ? { width: `${width.get()}%` } : {}));
  // The arrow form comes last in the list, so its zero margin and square right corners win and the
  // row touches the screen's edge.
  const content = <View style={[styles.row, row?.form === 'arrow' && styles.edgeTab]}>{children}</View>;

  return (
    <Animated.View style={[styles.place, { bottom: TAB_BAR_HEIGHT + bottom + ABOVE_TABS }, wide]}>
      {row ? <GestureDetector gesture={row.drag}>{content}</GestureDetector> : content}
    </Animated.View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      right: 0,
      // Presses on the margins go to the page below.
      pointerEvents: CHILDREN_ONLY,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: COLLAPSED_PLAYER_HEIGHT,
      marginHorizontal: COLLAPSED_PLAYER_MARGIN_HORIZONTAL,
      borderWidth: 0.66,
      borderColor: colors.separator,
      borderRadius: 10,
      overflow: 'hidden',
      pointerEvents: 'auto',
      backgroundColor: colors.collapsedBottomItemBackground,
    },
    edgeTab: {
      justifyContent: 'center',
      marginHorizontal: 0,
      borderTopRightRadius: 0,
      borderBottomRightRadius: 0,
    },
  });
