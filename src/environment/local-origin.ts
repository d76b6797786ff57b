/** Where the service answers when no setting names a host. A browser has the app from the service itself. */
export const localOrigin = window.location.origin;
