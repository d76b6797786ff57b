import { isWhole } from '@/platform/sent-json';

/**
 * Whether a display's settings arrived with all their sections and presets. They are saved whole, so saving
 * incomplete ones would delete the missing parts.
 */
export const areSettingsWhole = (settings: object): boolean =>
  !Object.values(settings).includes(null) && isWhole(settings);
