/** Deletes the films that phones have kept. Only possible while none is mounted. Browsers manage their own cache. */
export async function clearFilmCache(): Promise<void> {}
