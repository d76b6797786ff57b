/**
 * Where the service answers when no setting names a host. A browser has the app from the service itself; what makes
 * the phones' projects reads the settings without a page.
 */
export const localOrigin = globalThis.location?.origin ?? 'http://localhost:4000';
