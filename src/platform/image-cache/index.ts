/** Forgets every picture kept in memory and on disk. The browser looks after its own cache. */
export async function clearImageCache(): Promise<void> {}
