const DEVICE_NAMES = new Set(['Apple TV', 'MIBOX', 'Chromecast']);

/** Adds the id to TVs that still have their default name, which would all look the same. */
export const getGen2TVAppName = (name: string, id: number) =>
  DEVICE_NAMES.has(name.replace(/\d/g, '').trim()) ? `${name} #${id}` : name;
