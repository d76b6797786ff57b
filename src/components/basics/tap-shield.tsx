import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longest time between the two taps of a double tap. */
const SETTLING_MS = 400;

interface TapShieldProps {
  onLift?: () => void;
}

/** Covers new content for a moment: the second tap of a double tap must not press what has just appeared. */
export function TapShield({ onLift }: TapShieldProps) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => {
      setIsUp(false);
      onLift?.();
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [onLift]);
  return isUp ? <View testID="tap-shield" style={styles.shield} /> : null;
}

const styles = StyleSheet.create({
  // In browsers, touches would go through a window that is fading out.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
