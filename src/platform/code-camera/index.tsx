/** A QR code scanner. */
import { Camera, CameraView } from 'expo-camera';
import { useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';

import { prepareDetector } from './detector';

prepareDetector();

export { askForCamera } from './ask-for-camera';

/** Whether the camera permission is granted; false if there is no camera. */
export const mayUseCamera = (): Promise<boolean> =>
  Camera.getCameraPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

/** Zoom added when the distance between the fingers doubles; 1 is the camera's maximum. */
const ZOOM_SPEED = 0.25;

interface CodeCameraProps {
  style?: StyleProp<ViewStyle>;
  /** Called many times a second while a code is in view. */
  onCode: (text: string) => void;
}

export function CodeCamera({ style, onCode }: CodeCameraProps) {
  const [zoom, setZoom] = useState(0);
  const [zoomAtStart, setZoomAtStart] = useState(0);
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => setZoomAtStart(zoom))
    .onUpdate(({ scale }) => {
      setZoom(Math.min(1, Math.max(0, zoomAtStart + Math.log2(scale) * ZOOM_SPEED)));
    });
  return (
    // On Android each modal window needs a gesture root of its own.
    <GestureHandlerRootView style={style}>
      <GestureDetector gesture={pinch}>
        <CameraView
          style={{ flex: 1 }}
          facing="back"
          zoom={zoom}
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={({ data }) => onCode(data)}
        />
      </GestureDetector>
    </GestureHandlerRootView>
  );
}
