import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { Film, type FilmProps } from '@/components/basics/film';
import { fitQuarterTurned } from '@/components/media/rotatable-image/fit-quarter-turned';
import { PinchZoom } from '@/components/media/rotatable-image/pinch-zoom';
import type { DisplayGuidelines } from '@/models/artwork';
import { getAngle, isAwRotated } from '@/view-models/artwork-rotation';

export interface RotatableVideoProps extends FilmProps {
  displayGuidelines?: DisplayGuidelines;
  /** Fills the window; two fingers zoom the film. */
  fullscreen?: boolean;
  /** Shows the film without rotation. */
  disableRotation?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Called once in a pinch, when the film becomes clearly smaller than its normal size. */
  onPinchIn?: () => void;
  /** The film is in a pager that one finger swipes. */
  isOnPages?: boolean;
}

/** The film of a work, rotated according to its guidelines. `onLoad` gets its size after the rotation. */
export function RotatableVideo({
  displayGuidelines,
  fullscreen = false,
  disableRotation = false,
  containerStyle,
  onPinchIn,
  isOnPages,
  style,
  onLoad,
  ...video
}: RotatableVideoProps) {
  const screen = useSafeAreaFrame();
  const [film, setFilm] = useState({ width: 1, height: 1 });
  const [height, setHeight] = useState(0);

  const angle = disableRotation ? 0 : getAngle(displayGuidelines);
  const isQuarterTurned = !disableRotation && isAwRotated(displayGuidelines);
  const frame = fullscreen ? screen : { width: height, height };

  return (
    <PinchZoom
      isEnabled={fullscreen}
      onPinchIn={onPinchIn}
      isOnPages={isOnPages}
      style={[styles.container, isQuarterTurned && styles.centred, containerStyle]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Film
        {...video}
        onLoad={(loaded) => {
          // Some films don't report their size.
          if (loaded.width && loaded.height) setFilm(loaded);
          onLoad?.(isQuarterTurned ? { ...loaded, width: loaded.height, height: loaded.width } : loaded);
        }}
        style={[
          style,
          angle !== 0 && { transform: [{ rotate: `${angle}deg` }] },
          isQuarterTurned && { minWidth: 0, minHeight: 0, ...fitQuarterTurned(frame, film) },
        ]}
      />
    </PinchZoom>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
