/** Clears the pictures cached in memory and on disk. Browsers manage their own cache. */
export async function clearImageCache(): Promise<void> {}

/** Preloads pictures. One that fails is loaded again when it is shown. */
export function preloadImages(addresses: string[]): void {
  addresses.forEach((address) => {
    new Image().src = address;
  });
}
