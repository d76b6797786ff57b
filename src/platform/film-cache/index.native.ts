import { clearVideoCacheAsync, setVideoCacheSizeAsync } from 'expo-video';
import { Platform } from 'react-native';

const MOST_BYTES = 1024 ** 3;

export async function clearFilmCache(): Promise<void> {
  // Only there are films kept.
  if (Platform.OS !== 'android') return;
  await clearVideoCacheAsync();
  // The cleared cache still counts what it held. Had it been full, the next film would wait forever for room; a new
  // size, even the same one, starts the count again.
  await setVideoCacheSizeAsync(MOST_BYTES);
}
