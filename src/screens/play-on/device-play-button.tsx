import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { RowFace } from '@/components/displays/display-rows/row-face';
import type { IconName } from '@/theme/icon-names';

interface DevicePlayButtonProps {
  title: string;
  iconName: IconName;
  onPress: () => void;
}

/** A target that is none of the person's displays. */
export const DevicePlayButton = ({ title, iconName, onPress }: DevicePlayButtonProps) => (
  <PressableOpacity aria-label={title} onPress={onPress}>
    <RowFace icon={iconName} title={title} />
  </PressableOpacity>
);

interface NativeButtonRowProps {
  title: string;
  iconName: IconName;
  /** A native button, which must be pressed itself: it covers the whole row. */
  children: ReactNode;
}

export const NativeButtonRow = ({ title, iconName, children }: NativeButtonRowProps) => (
  <View>
    <View style={styles.button}>{children}</View>
    <View style={styles.face}>
      <RowFace icon={iconName} title={title} />
    </View>
  </View>
);

/** Hides what the native button draws, but keeps it touchable. */
export const nativeButtonStyle = { flex: 1, opacity: 0.02 };

const styles = StyleSheet.create({
  button: { position: 'absolute', inset: 0 },
  face: { pointerEvents: 'none' },
});
