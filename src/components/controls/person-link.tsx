import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useOneRun } from '@/hooks/use-one-run';

interface PersonLinkProps {
  /** Opens the person's page, which has to load first: the loader shows until the promise settles. */
  onPress: () => Promise<unknown> | void;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  /** The name. */
  children: ReactNode;
}

/** Shows a loader beside the name while the person's page loads. */
export function PersonLink({ onPress, hitSlop, style, children }: PersonLinkProps) {
  const { isRunning: isLoading, run } = useOneRun();
  return (
    <PressableOpacity
      hitSlop={hitSlop}
      aria-busy={isLoading}
      onPress={() => void run(async () => onPress())}
      style={[styles.row, style]}
    >
      {children}
      {isLoading && <Loader type="inline" size={24} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
