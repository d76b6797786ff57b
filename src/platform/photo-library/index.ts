/** The photos on the device. */
import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import { Platform } from 'react-native';

export interface Photo {
  uri: string;
  fileName?: string | null;
  mimeType?: string;
}

/** Opens the picker; undefined if cancelled. Throws for a file that the browser can't show. */
export async function pickPhoto(): Promise<Photo | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // The picker without a crop asks each photo whether it is a live one, which ends the app from iOS 27.1 on.
    // Needless from Expo 58 on.
    allowsEditing: Platform.OS === 'ios',
    // JPEG in place of the camera's own HEIC, which most browsers can't show.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  const photo = assets?.[0];
  // A broken file, or a kind such as HEIC, has no size then. In some browsers SVGs have none, either, but show.
  const isUnreadable = Platform.OS === 'web' && photo?.width === 0 && photo.mimeType !== 'image/svg+xml';
  if (isUnreadable) throw new Error('The browser can’t show this file');
  return photo;
}
