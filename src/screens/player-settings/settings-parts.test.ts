/*
 * Checks that reading a settings part and writing it back leaves a record unedited, and that
 * sections, locks and the volume switch survive a save in the form a player expects. The part
 * objects are called directly on plain records, without store or hooks. Most cases compare their
 * result with one small base record, by value and through hasEdits.
 */
import { withAllSections, withoutNewEmptySections } from '@/models/all-sections';
import type { PlayerDeviceSettings } from '@/models/display';
import { hasEdits } from '@/models/settings-edits';

import {
  AGE_RESTRICTION,
  LOCK_AND_CONTROLS,
  POWER,
  SCHEDULE,
  STORAGE,
  withSavedLock,
} from './settings-parts';

/**
 * Has no Lock, AgeRestriction, AlwaysOnMode or Controls, so the parts read undefined for them.
 * DedicatedStorage is 0 to show that only undefined is skipped, not every falsy value.
 */
const settings = {
  Info: { name: 'Hall' },
  PlayerControls: { UpdateStatusInterval: 60 },
  DeviceStorage: {
    DedicatedStorage: 0,
    StoragePath: '/a',
    StorageOptions: [{ Name: 'A', Path: '/a', FreeBytes: 1 }],
  },
} as PlayerDeviceSettings;

test('what a player never told is not written back as nothing', () => {
  const written = [AGE_RESTRICTION, LOCK_AND_CONTROLS, POWER, STORAGE].map((part) =>
    part.write(settings, part.read(settings) as never),
  );
  // JSON drops undefined keys, so this line alone would miss a Lock key set to undefined; the
  // hasEdits check looks at the records themselves.
  expect(written.map((record) => JSON.stringify(record))).toEqual(Array(4).fill(JSON.stringify(settings)));
  expect(written.map((record) => hasEdits(settings, record))).toEqual(Array(4).fill(false));
});

test('a player that tells less than the whole record is given back only what was filled in', () => {
  // Null counts like a missing section here: Advanced becomes an empty object, as Appearance does,
  // and Schedule an empty list.
  const whole = withAllSections({ ...settings, Advanced: null as never });
  expect(whole).toMatchObject({ ...settings, Advanced: {}, Appearance: {}, Schedule: [] });
  const edited = { ...whole, Appearance: { Brightness: 50 } };
  expect(withoutNewEmptySections(edited, settings)).toEqual({ ...settings, Appearance: { Brightness: 50 } });
  expect(hasEdits(settings, whole)).toBe(false);
});

test('a code that guards nothing is not kept', () => {
  const lock = {
    IsLocked: true,
    UseLockCode: true,
    LockCode: '1234',
    LockContent: true,
    LockSettings: false,
  };
  const locked = { ...settings, PlayerControls: { Lock: lock } };
  // With both LockContent and LockSettings false, the code 1234 protects nothing, so withSavedLock
  // empties it and switches the lock off.
  const spare = { ...settings, PlayerControls: { Lock: { ...lock, LockContent: false } } };
  const cleared = withSavedLock(spare);
  expect(withSavedLock(locked)).toEqual(locked);
  expect(cleared.PlayerControls.Lock).toMatchObject({ IsLocked: false, UseLockCode: false, LockCode: '' });
  // Until it is saved, it counts as an edit.
  expect(LOCK_AND_CONTROLS.isEdited?.(cleared, spare)).toBe(true);
});

test('the free space that a player reports is no edit', () => {
  const { DeviceStorage } = settings;
  const reported = { ...settings, DeviceStorage: { ...DeviceStorage, StorageOptions: [] } };
  expect(hasEdits(settings, reported)).toBe(false);
  expect(hasEdits(settings, { ...settings, Info: { name: 'Den' } })).toBe(true);
});

test('presets are saved with the control of the volume, also once that was switched off', () => {
  const saved = { ...settings, Schedule: [], Appearance: { VolumeIsChecked: true, Volume: 35 } };
  const edited = { ...saved, Appearance: { Volume: 35 } };
  // Strict equality also tells a missing VolumeIsChecked from one that is undefined, which toEqual
  // would let pass.
  expect(SCHEDULE.write(saved, SCHEDULE.read(edited))).toStrictEqual(edited);
});
