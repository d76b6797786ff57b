const DEVICE_NAMES = new Set(['Apple TV', 'MIBOX', 'Chromecast']);

/** TVs that still have the name of their device would all be called the same. */
export const getGen2TVAppName = (name: string, id: number) =>
  DEVICE_NAMES.has(name.replace(/\d/g, '').trim()) ? `${name} #${id}` : name;
