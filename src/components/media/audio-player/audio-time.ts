const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** For example "02:05"; hours are omitted. */
export const getAudioTimeString = (seconds: number): string =>
  `${twoDigits((seconds % 3600) / 60)}:${twoDigits(seconds % 60)}`;
