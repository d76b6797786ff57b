import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { CaptureEventType, CaptureProtection } from 'react-native-capture-protection';

export function useIsCaptured(): boolean {
  const [isCaptured, setIsCaptured] = useState(false);

  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    const listener = CaptureProtection.addListener((event) => {
      if (event === CaptureEventType.RECORDING) setIsCaptured(true);
      if (event === CaptureEventType.END_RECORDING) setIsCaptured(false);
    });
    CaptureProtection.isScreenRecording()
      .then((isRecording) => setIsCaptured(Boolean(isRecording)))
      .catch(() => undefined);
    return () => {
      if (listener) CaptureProtection.removeListener(listener);
    };
  }, []);

  return isCaptured;
}
