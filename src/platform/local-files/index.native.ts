import { File } from 'expo-file-system';

/** Expo's `fetch` needs a Blob in form data: React Native's own form, an object with a `uri`, fails. */
export async function readFile(uri: string): Promise<Blob> {
  return new File(uri);
}
