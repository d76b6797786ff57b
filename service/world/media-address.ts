/** Placeholder for the service's host in stored URLs; each response replaces it. */
export const MEDIA_HOST = '{host}';

export const pictureAddress = (kind: string, id: number | string) =>
  `//${MEDIA_HOST}/pictures/${kind}/${id}.jpg`;

/** A film or a sound, by the name of its file. */
export const clipAddress = (file: string) => `//${MEDIA_HOST}/clips/${file}`;

/** The body of a reply, with the host under which the app reached the service. */
export const withHost = (text: string, host: string) => text.replaceAll(MEDIA_HOST, host);
