import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { useOneRun } from '@/hooks/use-one-run';

interface PersonLinkProps {
  /** Opens the person's page, which has to load first. */
  onPress: () => Promise<unknown> | void;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  /** The name. */
  children: ReactNode;
}

/** A loader stands beside the name until the person's page is there. */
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
