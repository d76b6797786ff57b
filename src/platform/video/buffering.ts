/** How much of a film the phone's player loads ahead, in seconds. Browsers decide for themselves. */
export interface Buffering {
  android: { preferredForwardBufferDuration: number; minBufferForPlayback: number };
  ios: { preferredForwardBufferDuration: number };
}

/** For what the person started. */
export const BUFFER_INTENTIONAL_CONFIG: Buffering = {
  android: { preferredForwardBufferDuration: 5, minBufferForPlayback: 1 },
  ios: { preferredForwardBufferDuration: 5 },
};

/** For what starts by itself, such as the previews on cards. */
export const BUFFER_UNINTENTIONAL_CONFIG: Buffering = {
  android: { preferredForwardBufferDuration: 20, minBufferForPlayback: 0.5 },
  ios: { preferredForwardBufferDuration: 1 },
};
