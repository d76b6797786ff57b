/*
 * Checks that either the platform field or the part of the reported platform before the hyphen is
 * enough to recognise the player.
 */
import type { PlayerDeviceSettings } from './display';
import { isTizenPlayer } from './display-platforms';

test('some of Samsung’s older players say only in their settings what they are, and others nothing', () => {
  const isTizen = (Platform: unknown) =>
    isTizenPlayer({ platform: 'minix', settings: { Info: { Platform } } as PlayerDeviceSettings });
  expect(['Tizen-4', 'Android', null, undefined].map(isTizen)).toEqual([true, false, false, false]);
  expect(isTizenPlayer({ platform: 'tizen' })).toBe(true);
  const ofGroup = { Info: { Platform: 'Tizen-4' } } as PlayerDeviceSettings;
  // Even an empty `devices` list marks a group, whatever its settings report.
  expect(isTizenPlayer({ devices: [], settings: ofGroup })).toBe(false);
});
