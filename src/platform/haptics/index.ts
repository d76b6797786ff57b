/** Haptic feedback. Does nothing on devices without it. */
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

/** The longest pattern, noticeable also while people look at another screen. */
export function callAttention() {
  notificationAsync(NotificationFeedbackType.Error).catch(() => undefined);
}

/** Feedback for a move by one step. */
export function giveTick() {
  if (Platform.OS === 'android') performAndroidHapticsAsync(AndroidHaptics.Clock_Tick).catch(() => undefined);
  else giveHaptic('impactLight');
}
