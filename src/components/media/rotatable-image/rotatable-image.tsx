import type { ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { Picture, type PictureProps } from '@/components/basics/picture';
import type { DisplayGuidelines } from '@/models/artwork';
import { deviceType } from '@/platform/device';
import { getAngle, isAwRotated } from '@/view-models/artwork-rotation';

import { fitQuarterTurned, type Size } from './fit-quarter-turned';
import { PinchZoom } from './pinch-zoom';

export interface RotatableImageProps extends Omit<PictureProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  displayGuidelines?: DisplayGuidelines;
  /** Fills the window; two fingers zoom the picture. */
  fullscreen?: boolean;
  /** For works with a cover picture, which is upright already. */
  disableRotation?: boolean;
  containerScale?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Called once in a pinch, when the picture becomes clearly smaller than its normal size. */
  onPinchIn?: () => void;
  /** The picture is in a pager that one finger swipes. */
  isOnPages?: boolean;
}

/**
 * Phones reduce a file to the size that its picture has in the layout, and a zoomed one would be blurred: in full screen
 * it is laid out at twice its size. On a tablet, Android could end the app over so large a picture.
 */
const isReduced = Platform.OS !== 'web' && deviceType === 'Handset';

type Loaded = Size & { url?: string };

/**
 * Android reports the size that it has reduced the file to, in whole pixels. Laid out by every report, some pictures
 * would change by a pixel each time, and load again without end. The largest one tells the shape best.
 */
const chooseLargest = (known: Loaded, loaded: Loaded) =>
  known.url === loaded.url && known.width >= loaded.width ? known : loaded;

const swapSides = (event: ImageLoadEventData): ImageLoadEventData => ({
  ...event,
  source: { ...event.source, width: event.source.height, height: event.source.width },
});

/** The picture of a work, rotated according to its guidelines. */
export function RotatableImage({
  displayGuidelines,
  fullscreen,
  disableRotation = false,
  containerScale,
  containerStyle,
  onPinchIn,
  isOnPages,
  style,
  onLoad,
  onLayout,
  ...image
}: RotatableImageProps) {
  const screen = useSafeAreaFrame();
  const [picture, setPicture] = useState<Loaded>({ width: 1, height: 1 });
  const [height, setHeight] = useState(0);

  const angle = disableRotation ? 0 : getAngle(displayGuidelines);
  const isQuarterTurned = !disableRotation && isAwRotated(displayGuidelines);
  const isDoubled = isReduced && Boolean(fullscreen) && !image.blurRadius;
  const size = isDoubled ? 2 : 1;
  const frame = fullscreen
    ? { width: size * screen.width, height: size * screen.height }
    : { width: height, height };
  const transform = [
    ...(angle === 0 ? [] : [{ rotate: `${angle}deg` }]),
    ...(isDoubled ? [{ scale: 1 / size }] : []),
  ];

  const container = {
    style: [styles.container, isQuarterTurned && styles.centred, containerStyle],
    onLayout: (event: LayoutChangeEvent) => {
      if (isQuarterTurned) setHeight(event.nativeEvent.layout.height);
      onLayout?.(event);
    },
  };
  const content = (
    // Takes the transform: iPhones would reduce the file to the size that the picture has after its own.
    <View
      style={[
        style,
        transform.length > 0 && { transform },
        isDoubled && !isQuarterTurned && styles.doubled,
        isQuarterTurned && { minWidth: 0, minHeight: 0, ...fitQuarterTurned(frame, picture) },
      ]}
    >
      <Picture
        {...image}
        onLoad={(event) => {
          if (isQuarterTurned) setPicture((known) => chooseLargest(known, event.source));
          onLoad?.(isQuarterTurned ? swapSides(event) : event);
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
  const key = isQuarterTurned ? 'quarter-turned' : 'upright';

  // Pictures in lists never fill the window and don't need the gesture.
  if (fullscreen === undefined && !containerScale) {
    return (
      <View key={key} {...container}>
        {content}
      </View>
    );
  }
  return (
    <PinchZoom
      key={key}
      isEnabled={Boolean(fullscreen)}
      startScale={containerScale}
      onPinchIn={onPinchIn}
      isOnPages={isOnPages}
      {...container}
    >
      {content}
    </PinchZoom>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  doubled: { left: '-50%', top: '-50%', width: '200%', height: '200%' },
});
