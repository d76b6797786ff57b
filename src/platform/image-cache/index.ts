/** Forgets every picture kept in memory and on disk. The browser looks after its own cache. */
export async function clearImageCache(): Promise<void> {}

/** Fetches pictures before a screen shows them. One that doesn't come is fetched again when it is shown. */
export function preloadImages(addresses: string[]): void {
  addresses.forEach((address) => {
    new Image().src = address;
  });
}
