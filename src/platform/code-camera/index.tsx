/** The camera as a reader of QR codes. */
import { Camera, CameraView } from 'expo-camera';
import { useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';

import { prepareDetector } from './detector';

prepareDetector();

export { askForCamera } from './ask-for-camera';

/** Whether the app may use the camera now. Where there is none, nobody can allow it. */
export const mayUseCamera = (): Promise<boolean> =>
  Camera.getCameraPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

/** How much one doubling of the fingers' distance zooms in; 1 is all that the camera can do. */
const ZOOM_SPEED = 0.25;

interface CodeCameraProps {
  style?: StyleProp<ViewStyle>;
  /** Comes many times a second while a code lies before the camera. */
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
    // Android looks for gestures in each window by itself.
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
