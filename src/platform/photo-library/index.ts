/** The photos on the device. */
import { launchImageLibraryAsync } from 'expo-image-picker';

export interface Photo {
  uri: string;
  fileName?: string | null;
  mimeType?: string;
}

/** Opens the picker; undefined if cancelled. */
export async function pickPhoto(): Promise<Photo | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
  return assets?.[0];
}
