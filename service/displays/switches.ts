import { Hono } from 'hono';

import type { DisplayPlatform, PlayerDeviceSettings } from '@/models/display';

import type { PushHub } from '../http/push-hub';
import { toServiceTime } from '../world/members';
import type { World } from '../world/world';
import { isTvApp, type StoredDisplay } from './displays';
import { obeyWord } from './older-player';
import { reportOf } from './player-clock';
import { reactions } from './reactions';
import { move } from './tv-app';

export interface DisplayChange {
  isOn?: boolean;
  /** Seconds since the last contact of an older player that is on. */
  secondsSilent?: number;
  /** Goes on to the next work. */
  next?: true;
  /** Changes the platform of its app. */
  platform?: DisplayPlatform;
  /** "0" takes it out of its group. */
  group?: string;
  /** Milliseconds from its pairing until it is ready; null for never. */
  readyAfter?: number | null;
  /** Free space on the first storage of an older player. */
  freeBytes?: number;
  /** Sends a "verify" event: the display asks whether this phone is still its remote. */
  verificationCode?: string;
}

/** Lets tests change a display as somebody in front of it would. Changes that phones can see send push events. */
export function displaySwitches(getWorld: () => World, hub: PushHub) {
  const { tellSoon } = reactions(hub);

  const report = (display: StoredDisplay) =>
    isTvApp(display)
      ? tellSoon('updateCurrentStatus', display)
      : tellSoon('updateStatusRealTime', display, reportOf(display));

  const turn = (display: StoredDisplay, isOn: boolean) => {
    display.isOn = isOn;
    display.device.last_accessed = toServiceTime(new Date());
    if (isTvApp(display)) tellSoon('updateDevicePresence', display, { isOnline: isOn });
    // An older player sends nothing when it is switched off.
    else if (isOn) report(display);
  };

  return new Hono().post('/test/displays/:id', async (c) => {
    const world = getWorld();
    const display = world.displays.get(Number(c.req.param('id')));
    if (!display) return c.notFound();
    const { isOn, secondsSilent, next, platform, group, readyAfter, freeBytes, verificationCode } =
      await c.req.json<DisplayChange>();

    if (isOn !== undefined && isOn !== display.isOn) turn(display, isOn);
    if (secondsSilent !== undefined) {
      display.isSilent = secondsSilent > 0;
      display.device.last_accessed = toServiceTime(new Date(Date.now() - secondsSilent * 1000));
      // Makes phones ask the service: the player itself doesn't report a silence.
      tellSoon('updateStatus', display);
    }
    if (next) {
      if (isTvApp(display)) move(display, 1);
      else obeyWord(world, display, 'NextAW');
      report(display);
    }
    if (platform) {
      display.device.platform = platform;
      tellSoon('updateCurrentStatus', display);
    }
    if (group !== undefined) {
      display.group = group;
      tellSoon('updateList', display);
    }
    if (readyAfter !== undefined) display.readyAfter = readyAfter;
    if (freeBytes !== undefined) {
      const { DeviceStorage } = display.settings as PlayerDeviceSettings;
      DeviceStorage.StorageOptions?.slice(0, 1).forEach((storage) => (storage.FreeBytes = freeBytes));
      tellSoon('updateSettings', display);
    }
    if (verificationCode) tellSoon('verify', display, { verificationCode });
    return c.json({ isOn: display.isOn });
  });
}
