import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { fitQuarterTurned } from '@/components/media/rotatable-image/fit-quarter-turned';
import { PinchZoom } from '@/components/media/rotatable-image/pinch-zoom';
import type { DisplayGuidelines } from '@/models/artwork';
import { Video, type VideoProps } from '@/platform/video';
import { getAngle, isAwRotated } from '@/view-models/artwork-rotation';

export interface RotatableVideoProps extends VideoProps {
  displayGuidelines?: DisplayGuidelines;
  /** Fills the window, and two fingers zoom it. */
  fullscreen?: boolean;
  /** Shows the film as it is stored. */
  disableRotation?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Two fingers made it clearly smaller than its place. */
  onPinchIn?: () => void;
  /** One finger moves the pages that it lies on. */
  isOnPages?: boolean;
}

/** The film of a work, turned as its guidelines say. `onLoad` tells its sides as people see them. */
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
      <Video
        {...video}
        onLoad={(loaded) => {
          // Some films don't tell their size.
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
