/** How many seconds of a video phones buffer ahead. Browsers decide themselves. */
export interface Buffering {
  android: { preferredForwardBufferDuration: number; minBufferForPlayback: number };
  ios: { preferredForwardBufferDuration: number };
}

/** For videos that the user started. */
export const BUFFER_INTENTIONAL_CONFIG: Buffering = {
  android: { preferredForwardBufferDuration: 5, minBufferForPlayback: 1 },
  ios: { preferredForwardBufferDuration: 5 },
};

/** For videos that start automatically, such as the previews on cards. */
export const BUFFER_UNINTENTIONAL_CONFIG: Buffering = {
  android: { preferredForwardBufferDuration: 20, minBufferForPlayback: 0.5 },
  ios: { preferredForwardBufferDuration: 1 },
};
