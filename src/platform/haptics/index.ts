/** Short ticks that a hand feels. A device that can't give them stays still. */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

const STYLES = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactHeavy: ImpactFeedbackStyle.Heavy,
};

export function giveHaptic(kind: keyof typeof STYLES) {
  impactAsync(STYLES[kind]).catch(() => undefined);
}
