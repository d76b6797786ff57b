import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { deviceType } from '@/platform/device';
import { useAppSelector } from '@/store/hooks';
import { useAppearance } from '@/theme/appearance';
import { MAX_IPAD_WIDTH } from '@/theme/metrics';

/** Limits the app's width on computers; a full-screen player gets the whole window. */
export function ScreenLimiter({ children }: { children: ReactNode }) {
  const { colors } = useAppearance();
  const fillsWindow = useAppSelector(
    ({ videoPlayer }) => videoPlayer.fullscreen || videoPlayer.miniPlayerFullscreen,
  );
  const isLimited = deviceType === 'Desktop' && !fillsWindow;
  return (
    <View style={[styles.content, { backgroundColor: colors.background }]}>
      <View style={[styles.content, isLimited && styles.limited]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  limited: { width: '100%', maxWidth: MAX_IPAD_WIDTH, marginHorizontal: 'auto' },
});
