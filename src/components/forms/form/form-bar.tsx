import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/controls/action-button';
import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT } from '@/theme/metrics';

interface FormBarProps {
  text: string;
  onPress: () => void;
  loading?: boolean;
  /** Greyed out and without effect when false. */
  isActive?: boolean;
  show?: boolean;
}

const HEIGHT = 56;

/** The button along the lower end of a form, in its `footer`. */
export function FormBar(props: FormBarProps) {
  const insets = useSafeAreaInsets();
  // Inside the tabs, these have the lower edge, and the player or the display button floats above them.
  const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const bottom = isInTabs ? 0 : insets.bottom;
  return (
    <ActionButton
      {...props}
      containerStyles={[
        styles.bar,
        { height: HEIGHT + bottom, paddingBottom: bottom },
        isInTabs && styles.aboveFloatingRow,
      ]}
      textStyles={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'relative', paddingVertical: 0 },
  aboveFloatingRow: { marginBottom: COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT },
  text: { fontSize: 22 },
});
