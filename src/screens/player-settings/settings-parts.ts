import isEqual from 'fast-deep-equal';

import type { PlayerDeviceSettings } from '@/models/display';

import { isLockEdited } from './is-lock-edited';
import type { SettingsPart } from './use-player-settings';

type Section = keyof PlayerDeviceSettings;

const section = <Name extends Section>(name: Name): SettingsPart<PlayerDeviceSettings[Name]> => ({
  read: (settings) => settings[name],
  write: (settings, value) => ({ ...settings, [name]: value }),
});

export const APPEARANCE = section('Appearance');
export const ADVANCED = section('Advanced');

/** Skips undefined values: a missing key that becomes undefined would always count as an edit. */
const withFields = <Fields extends object>(held: Fields, fields: Partial<Fields>): Fields => ({
  ...held,
  ...Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)),
});

const withControls = (
  settings: PlayerDeviceSettings,
  fields: Partial<PlayerDeviceSettings['PlayerControls']>,
): PlayerDeviceSettings => ({ ...settings, PlayerControls: withFields(settings.PlayerControls, fields) });

/** The volume of a preset needs volume control to be on, so both are saved together. */
export const SCHEDULE: SettingsPart<{
  presets: PlayerDeviceSettings['Schedule'];
  VolumeIsChecked: boolean | undefined;
}> = {
  read: ({ Schedule, Appearance }) => ({ presets: Schedule, VolumeIsChecked: Appearance.VolumeIsChecked }),
  write: (settings, { presets, VolumeIsChecked }) => {
    // Players expect true or no key at all.
    const { VolumeIsChecked: _, ...held } = settings.Appearance;
    const Appearance: PlayerDeviceSettings['Appearance'] = held;
    return { ...settings, Schedule: presets, Appearance: withFields(Appearance, { VolumeIsChecked }) };
  },
  isEdited: (saved, edited) => !isEqual(saved.Schedule, edited.Schedule),
};

export const AGE_RESTRICTION: SettingsPart<PlayerDeviceSettings['PlayerControls']['AgeRestriction']> = {
  read: ({ PlayerControls }) => PlayerControls?.AgeRestriction,
  write: (settings, AgeRestriction) => withControls(settings, { AgeRestriction }),
};

type Lock = PlayerDeviceSettings['PlayerControls']['Lock'];

/** A code that protects nothing is removed by the save; until then it counts as it stands. */
const toSavedLock = (lock: Lock): Lock =>
  lock && !lock.LockContent && !lock.LockSettings
    ? { ...lock, IsLocked: false, UseLockCode: false, LockCode: '' }
    : lock;

export const LOCK_AND_CONTROLS: SettingsPart<{ lock: Lock; controls: PlayerDeviceSettings['Controls'] }> = {
  read: ({ PlayerControls, Controls }) => ({ lock: toSavedLock(PlayerControls?.Lock), controls: Controls }),
  write: (settings, { lock, controls }) =>
    withFields(withControls(settings, { Lock: lock }), { Controls: controls }),
  isEdited: (saved, edited) => isLockEdited(saved, edited) || !isEqual(saved.Controls, edited.Controls),
};

/** For the save of all settings at once. */
export const withSavedLock = (settings: PlayerDeviceSettings) =>
  LOCK_AND_CONTROLS.write(settings, LOCK_AND_CONTROLS.read(settings));

export const POWER: SettingsPart<
  Pick<PlayerDeviceSettings['PlayerControls'], 'AlwaysOnMode' | 'StartOnBoot'>
> = {
  read: ({ PlayerControls: { AlwaysOnMode, StartOnBoot } = {} }) => ({ AlwaysOnMode, StartOnBoot }),
  write: withControls,
};

export const TIME_ZONE: SettingsPart<PlayerDeviceSettings['DateAndTime']['TimeZone'] | undefined> = {
  read: ({ DateAndTime }) => DateAndTime?.TimeZone,
  write: (settings, TimeZone) =>
    TimeZone ? { ...settings, DateAndTime: { ...settings.DateAndTime, TimeZone } } : settings,
};

/** Without what the player reports about its storage: that is no edit. */
export const STORAGE: SettingsPart<
  Pick<PlayerDeviceSettings['DeviceStorage'], 'DedicatedStorage' | 'StoragePath'>
> = {
  read: ({ DeviceStorage: { DedicatedStorage, StoragePath } }) => ({ DedicatedStorage, StoragePath }),
  write: (settings, chosen) => ({ ...settings, DeviceStorage: withFields(settings.DeviceStorage, chosen) }),
};
