/*
 * Lays a half-transparent layer over its parent when the steered player is silent, and takes the
 * presses that were meant for the buttons below.
 */
import { StyleSheet } from 'react-native';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Covers the controls of an older player that has stopped reporting, and says so. */
export function SilentCover() {
  const [styles] = useStyles(createStyles);
  // Stage 3 still leaves the controls free, stage 4 covers them. A group is not covered at any
  // stage.
  const isSilent = useAppSelector(({ remote }) => remote.connectionStage > 3 && !remote.current.devices);
  if (!isSilent) return null;
  const { noCommunication } = translate('screens.remote').toasts;
  return (
    <PressableOpacity
      aria-label={noCommunication}
      activeOpacity={0.5}
      onPress={() => showShortToast(noCommunication)}
      style={styles.cover}
    />
  );
}

/**
 * The cover fills its parent by inset: 0, so the parent's size decides which controls are out of
 * reach.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    cover: { position: 'absolute', inset: 0, zIndex: 2, opacity: 0.5, backgroundColor: colors.background },
  });
