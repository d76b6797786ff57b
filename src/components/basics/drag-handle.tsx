import { StyleSheet, View } from 'react-native';
import { useReorderableDrag } from 'react-native-reorderable-list';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { giveHaptic } from '@/platform/haptics';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Three bars that take hold of a row of a reorderable list. */
export function DragHandle({ label }: { label: string }) {
  const [styles] = useStyles(createStyles);
  const drag = useReorderableDrag();
  return (
    <PressableOpacity
      aria-label={label}
      delayLongPress={100}
      onLongPress={() => {
        giveHaptic('impactLight');
        drag();
      }}
      style={styles.handle}
    >
      <View style={styles.bar} />
      <View style={styles.bar} />
      <View style={styles.bar} />
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    handle: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      width: 54,
      height: 58,
      // The finger moves the row, not the list.
      touchAction: 'none',
    } as object,
    bar: { width: 20, height: 2, backgroundColor: colors.easyGrey },
  });
