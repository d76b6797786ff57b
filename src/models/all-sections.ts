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

/** A player that was never set up reports less than the whole record: the rows of the rest stand without values. */
export const withAllSections = (settings: PlayerDeviceSettings): PlayerDeviceSettings => ({
  ...EMPTY,
  ...filterSections(settings, (_, section) => section !== null && section !== undefined),
});

/** What goes back to a player: sections that it never told of, and that nobody has filled, stay away. */
export const withoutNewEmptySections = (settings: PlayerDeviceSettings, reported: PlayerDeviceSettings) =>
  filterSections(settings, (name, section) => name in reported || !isEmpty(section));
