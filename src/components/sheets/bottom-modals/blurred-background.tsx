import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

import { useAppearance } from '@/theme/appearance';
import { isIOS } from '@/theme/metrics';

/** Fills a window with a blurred view of what is behind it; text stays readable on it in both themes. */
export function BlurredBackground() {
  const { colors, isDarkTheme } = useAppearance();
  return (
    <View style={styles.background}>
      <BlurView
        tint={isDarkTheme ? 'dark' : 'extraLight'}
        intensity={isIOS ? 80 : 50}
        style={StyleSheet.absoluteFill}
      />
      {!isIOS && <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.androidModalBlur }]} />}
    </View>
  );
}

const styles = StyleSheet.create({ background: { position: 'absolute', inset: 0, pointerEvents: 'none' } });
