const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** As "02:05". Hours are left out. */
export const getAudioTimeString = (seconds: number): string =>
  `${twoDigits((seconds % 3600) / 60)}:${twoDigits(seconds % 60)}`;
