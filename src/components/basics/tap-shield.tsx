import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The second tap of a double tap comes within this time. */
const SETTLING_MS = 400;

interface TapShieldProps {
  onLift?: () => void;
}

/** Lies over what has just come: a double tap that brought it must not also press what now lies under the finger. */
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
  // Windows that fade away let touches through, in browsers.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
