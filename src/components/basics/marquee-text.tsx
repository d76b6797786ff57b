import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

/** Pause at each end of the text, in milliseconds. */
const REST = 3000;

interface MarqueeTextProps {
  /** Time from one end of the text to the other, in milliseconds. */
  duration: number;
  children: ReactNode;
}

/** One line of text that scrolls to its end and back if it doesn't fit. */
export function MarqueeText({ duration, children }: MarqueeTextProps) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const isCalm = useReducedMotion();
  const hidden = room ? Math.max(0, length - room) : 0;
  const scrolls = hidden > 0 && !isCalm;
  const rest = (REST / (duration + 2 * REST)) * 100;
  const start = { transform: [{ translateX: 0 }] };
  const end = { transform: [{ translateX: -hidden }] };

  return (
    <View style={styles.window} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <Animated.View
        // On Android, a view whose animation ends can stay where it is, so it is replaced.
        key={String(scrolls)}
        onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
        style={[
          styles.text,
          scrolls && {
            animationName: { from: start, [`${rest}%`]: start, [`${100 - rest}%`]: end, to: end },
            animationDuration: `${duration + 2 * REST}ms`,
            animationTimingFunction: 'linear',
            animationIterationCount: 'infinite',
            animationDirection: 'alternate',
          },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On phones, a text is as long as its line only in a row that scrolls.
  window: Platform.OS === 'web' ? { overflow: 'hidden' } : { flexDirection: 'row', overflow: 'scroll' },
  text: { alignSelf: 'flex-start' },
});
