import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Picture } from '@/components/basics/picture';

const PIECES = 70;
const COLOURS = ['#FC3D03', '#F2B84B', '#7EA1FA', '#58B98A', '#E77BA4'];
const FALL = 4500;

const createPiece = (index: number) => ({
  left: `${Math.random() * 100}%` as const,
  size: 7 + Math.random() * 7,
  backgroundColor: COLOURS[index % COLOURS.length],
  delay: Math.random() * 1200,
  drift: (Math.random() - 0.5) * 140,
  turns: 360 + Math.random() * 720,
});

/** Falls over the whole screen once, on mount. */
export function FallingConfetti() {
  const { height } = useWindowDimensions();
  const [pieces] = useState(() => Array.from({ length: PIECES }, (_, index) => createPiece(index)));
  return (
    <View style={styles.screen} aria-hidden>
      {pieces.map(({ left, size, backgroundColor, delay, drift, turns }, index) => (
        <Animated.View
          key={index}
          style={[
            styles.piece,
            { left, width: size, height: size * 0.6, backgroundColor },
            {
              animationName: {
                from: { transform: [{ translateY: -40 }, { translateX: 0 }, { rotate: '0deg' }] },
                to: {
                  transform: [{ translateY: height + 40 }, { translateX: drift }, { rotate: `${turns}deg` }],
                },
              },
              animationDuration: FALL,
              animationDelay: delay,
              animationTimingFunction: 'ease-in',
              animationFillMode: 'both',
            },
          ]}
        />
      ))}
    </View>
  );
}

/** Static confetti behind the upper part of the screen. */
export const ConfettiBackground = () => (
  <Picture source={require('@/assets/confetti.png')} contentFit="cover" style={styles.background} />
);

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, borderRadius: 1 },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: '45%' },
});
