import { Image } from 'expo-image';

export async function clearImageCache(): Promise<void> {
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}

export function preloadImages(addresses: string[]): void {
  Image.prefetch(addresses).catch(() => undefined);
}
