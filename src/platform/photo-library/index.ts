/** The photos on the device. */
import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';

export interface Photo {
  uri: string;
  fileName?: string | null;
  mimeType?: string;
}

/** Opens the picker; undefined if cancelled. */
export async function pickPhoto(): Promise<Photo | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // JPEG in place of the camera's own HEIC, which most browsers can't show.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return assets?.[0];
}
