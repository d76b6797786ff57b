import type { PlayerDeviceSettings } from '@/models/display';

const EMPTY = {
  Appearance: {},
  Schedule: [],
  PlayerControls: {},
  Controls: {},
  DateAndTime: {},
  DeviceStorage: {},
  Advanced: {},
} as unknown as PlayerDeviceSettings;

const isEmpty = (section: unknown) =>
  section === undefined || (typeof section === 'object' && !Object.keys(section ?? {}).length);

const filterSections = (
  settings: PlayerDeviceSettings,
  isKept: (name: string, section: unknown) => boolean,
) =>
  Object.fromEntries(
    Object.entries(settings).filter(([name, section]) => isKept(name, section)),
  ) as unknown as PlayerDeviceSettings;

/** Players that were never set up leave out sections: adds them empty, so that their rows still show. */
export const withAllSections = (settings: PlayerDeviceSettings): PlayerDeviceSettings => ({
  ...EMPTY,
  ...filterSections(settings, (_, section) => section !== null && section !== undefined),
});

/** For saving: drops empty sections that the player never reported. */
export const withoutNewEmptySections = (settings: PlayerDeviceSettings, reported: PlayerDeviceSettings) =>
  filterSections(settings, (name, section) => name in reported || !isEmpty(section));
