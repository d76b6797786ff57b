/** A one-line message that disappears by itself and doesn't block touches. */
import { useEffect, useState } from 'react';
import {
  Animated,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { FONTS } from '@/assets/fonts/families';

import { announceShown } from '../screen-reader';
import { TopLayer } from '../top-layer';

export interface ShortToastOptions {
  /** Distance from the top of the window. */
  position?: number;
  animationDuration?: number;
  /** In milliseconds, without the fade in and out. */
  duration?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface ShortToast extends ShortToastOptions {
  text: string;
}

let show: ((toast: ShortToast) => void) | undefined;

/** Replaces the message that is showing. */
export function showShortToast(text: string, options?: ShortToastOptions) {
  show?.({ ...options, text });
}

export function ShortToastHost() {
  const [toast, setToast] = useState<ShortToast>();
  const [opacity] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();

  useEffect(() => {
    show = setToast;
    return () => {
      show = undefined;
    };
  }, []);

  useEffect(() => {
    if (!toast) return;
    announceShown(toast.text);
    const { animationDuration = 400, duration = 2000 } = toast;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: animationDuration, useNativeDriver: true });
    const animation = Animated.sequence([fade(1), Animated.delay(duration), fade(0)]);
    animation.start(({ finished }) => {
      // The next message may have come meanwhile.
      if (finished) setToast((shown) => (shown === toast ? undefined : shown));
    });
    return () => animation.stop();
  }, [toast, opacity]);

  if (!toast) return null;
  const top = toast.position ?? height / 3;
  return (
    <TopLayer>
      <Animated.View style={[styles.row, { top, opacity }]} aria-live="polite">
        <View style={[styles.container, toast.containerStyle]}>
          <Animated.Text maxFontSizeMultiplier={1.25} style={[styles.text, toast.textStyle]}>
            {toast.text}
          </Animated.Text>
        </View>
      </Animated.View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 24, right: 24, alignItems: 'center', pointerEvents: 'none' },
  container: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    boxShadow: '0px 2px 12px rgba(0, 0, 0, 0.25)',
  },
  text: {
    color: '#141414',
    fontFamily: FONTS.bold,
    fontSize: 15,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
