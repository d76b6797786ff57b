import { Camera } from 'expo-camera';
import { PermissionsAndroid, Platform } from 'react-native';

export interface CameraQuestion {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

/** Requests the camera permission. Only Android shows our own texts. */
export async function askForCamera(question: CameraQuestion): Promise<boolean> {
  try {
    if (Platform.OS === 'android') {
      const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, question);
      return answer === PermissionsAndroid.RESULTS.GRANTED;
    }
    return (await Camera.requestCameraPermissionsAsync()).granted;
  } catch {
    // Browsers give no camera to pages without HTTPS.
    return false;
  }
}
