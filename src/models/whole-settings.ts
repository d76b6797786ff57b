import { isWhole } from '@/platform/sent-json';

/**
 * Whether the settings of a display came with all their sections and presets. They are saved whole, so one that got
 * lost on its way here would be lost for good.
 */
export const areSettingsWhole = (settings: object): boolean =>
  !Object.values(settings).includes(null) && isWhole(settings);
