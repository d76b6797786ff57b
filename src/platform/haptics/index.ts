/** Short ticks that a hand feels. A device that can't give them stays still. */
import { AndroidHaptics, impactAsync, ImpactFeedbackStyle, performAndroidHapticsAsync } from 'expo-haptics';
import { Platform } from 'react-native';

const STYLES = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactHeavy: ImpactFeedbackStyle.Heavy,
};

export function giveHaptic(kind: keyof typeof STYLES) {
  impactAsync(STYLES[kind]).catch(() => undefined);
}

/** Something moved by one step. */
export function giveTick() {
  if (Platform.OS === 'android') performAndroidHapticsAsync(AndroidHaptics.Clock_Tick).catch(() => undefined);
  else giveHaptic('impactLight');
}
