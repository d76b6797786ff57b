import { Camera } from 'expo-camera';
import { PermissionsAndroid, Platform } from 'react-native';

export interface CameraQuestion {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

/** Asks the person, with our words where the system takes them, and tells whether the camera may be used. */
export async function askForCamera(question: CameraQuestion): Promise<boolean> {
  try {
    if (Platform.OS === 'android') {
      const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, question);
      return answer === PermissionsAndroid.RESULTS.GRANTED;
    }
    return (await Camera.requestCameraPermissionsAsync()).granted;
  } catch {
    // A browser has no camera for pages that come over a plain connection.
    return false;
  }
}
