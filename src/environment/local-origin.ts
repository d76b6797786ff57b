/**
 * The service's origin if no setting names a host. Browsers load the app from the service itself. `location` is
 * missing when the script that generates the phones' projects reads the settings.
 */
export const localOrigin = globalThis.location?.origin ?? 'http://localhost:4000';
