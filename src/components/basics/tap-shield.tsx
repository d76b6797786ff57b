import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The second tap of a double tap comes within this time. */
const SETTLING_MS = 400;

/** Lies over what has just come: a double tap that brought it must not also press what now lies under the finger. */
export function TapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), SETTLING_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp ? <View style={styles.shield} /> : null;
}

const styles = StyleSheet.create({
  // Windows that fade away let touches through, in browsers.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
