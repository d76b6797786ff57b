/** Short ticks that a hand feels. A device that can't give them stays still. */
import {
  AndroidHaptics,
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  performAndroidHapticsAsync,
} from 'expo-haptics';
import { Platform } from 'react-native';

const STYLES = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
};

export function giveHaptic(kind: keyof typeof STYLES) {
  impactAsync(STYLES[kind]).catch(() => undefined);
}

/** The longest pattern, which is felt also while the eyes are on another screen. */
export function callAttention() {
  notificationAsync(NotificationFeedbackType.Error).catch(() => undefined);
}

/** Something moved by one step. */
export function giveTick() {
  if (Platform.OS === 'android') performAndroidHapticsAsync(AndroidHaptics.Clock_Tick).catch(() => undefined);
  else giveHaptic('impactLight');
}
