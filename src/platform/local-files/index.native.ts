import { File } from 'expo-file-system';

/** Expo's `fetch` sends only what can be read as bytes: a record with a `uri`, as React Native's takes it, fails. */
export async function readFile(uri: string): Promise<Blob> {
  return new File(uri);
}
