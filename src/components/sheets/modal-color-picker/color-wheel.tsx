import { StyleSheet, View } from 'react-native';
import Picker, { BrightnessSlider, Panel3 } from 'reanimated-color-picker';

import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { GestureRoot } from '@/platform/gesture-root';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

interface ColorWheelProps {
  /** Where the wheel starts. */
  color: string;
  onChange: (color: string) => void;
}

const WIDE_SIDE = 430;
/** What the window around the wheel takes at its sides. */
const MARGINS = 100;
const SLIDER_ROOM = 50;

export function ColorWheel({ color, onChange }: ColorWheelProps) {
  const { width, height } = useDebouncedWindowDimensions();
  const room = width > MAX_SCREEN_WIDTH ? WIDE_SIDE : width - MARGINS;
  // Low windows, such as a turned phone, keep the buttons in view.
  const side = Math.min(room, Math.max(140, height * 0.85 - 330));
  return (
    // Android draws dialogs in a window of their own, which knows nothing of the app's gestures.
    <View style={{ height: side + SLIDER_ROOM }}>
      <GestureRoot>
        <Picker
          value={color}
          onChangeJS={({ hex }) => onChange(hex)}
          style={[styles.picker, { width: side }]}
        >
          <Panel3 style={{ width: side, height: side }} />
          <BrightnessSlider sliderThickness={24} />
        </Picker>
      </GestureRoot>
    </View>
  );
}

const styles = StyleSheet.create({ picker: { alignSelf: 'center', gap: 20 } });
