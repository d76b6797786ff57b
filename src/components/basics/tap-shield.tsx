import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DOUBLE_TAP_MS } from './pressable-opacity/stray-tap';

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
    }, DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [onLift]);
  // It stays when it is lifted: browsers end a touch whose element has gone, and a pager would stop halfway.
  return <View testID={isUp ? 'tap-shield' : undefined} style={[styles.shield, !isUp && styles.lifted]} />;
}

const styles = StyleSheet.create({
  // In browsers, touches would go through a window that is fading out.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
  lifted: { pointerEvents: 'none' },
});
