import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Picker, { BrightnessSlider, Panel3, useColorPickerContext } from 'reanimated-color-picker';

import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { GestureRoot } from '@/platform/gesture-root';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

interface ColorWheelProps {
  /** The wheel's initial colour. */
  color: string;
  onChange: (color: string) => void;
}

const WIDE_SIDE = 430;
/** Total side margins of the window around the wheel. */
const MARGINS = 100;
const SLIDER_ROOM = 50;

/** In percent. Below it every colour looks black, and a quick swipe to black can end there. */
const DARK = 5;

/** Without light, every colour on the wheel is black: picking another one turns the light on. */
function Light() {
  const { hueValue, saturationValue, brightnessValue, onGestureChange } = useColorPickerContext();
  useAnimatedReaction(
    () => `${hueValue.get()} ${saturationValue.get()}`,
    (picked, before) => {
      if (before === null || picked === before || brightnessValue.get() >= DARK) return;
      brightnessValue.set(100);
      onGestureChange();
    },
  );
  return null;
}

export function ColorWheel({ color, onChange }: ColorWheelProps) {
  // The picker moves to each new value. Given its own reports, it would move against the finger.
  const [initial] = useState(color);
  const { width, height } = useDebouncedWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const room = width > MAX_SCREEN_WIDTH ? WIDE_SIDE : width - MARGINS;
  // Keeps the buttons visible in low windows, such as a phone in landscape.
  const side = Math.min(room, Math.max(140, (height - top - bottom - 20) * 0.85 - 320));
  return (
    // Android draws modals in a window of their own, outside the app's gesture root.
    <View style={{ height: side + SLIDER_ROOM }}>
      <GestureRoot>
        <Picker
          value={initial}
          onChangeJS={({ hex }) => onChange(hex)}
          style={[styles.picker, { width: side }]}
        >
          <Panel3 style={{ width: side, height: side }} />
          <BrightnessSlider sliderThickness={24} />
          <Light />
        </Picker>
      </GestureRoot>
    </View>
  );
}

const styles = StyleSheet.create({ picker: { alignSelf: 'center', gap: 20 } });
