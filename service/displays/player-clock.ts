import type { PushHub } from '../http/push-hub';
import type { World } from '../world/world';
import { isTvApp, presentDisplay, type StoredDisplay } from './displays';
import { followPreset, obeyWord } from './older-player';
import { reactions } from './reactions';

/** How long a work stays, in milliseconds. */
const WORK = 60_000;

/** What an older player tells of itself, without having been asked. */
export function reportOf(display: StoredDisplay) {
  const { device, player } = display;
  return {
    lastAccessed: presentDisplay(display).last_accessed,
    ETAG: `${device.id}-${player.reports}`,
    ...player.status,
  };
}

/** Older players live on while nobody steers them. Gives what stops the clock. */
export function startPlayerClock(getWorld: () => World, hub: PushHub) {
  const { tellSoon } = reactions(hub);
  const timer = setInterval(() => {
    const world = getWorld();
    world.displays.forEach((display) => {
      if (!display.owner || !display.isOn || isTvApp(display) || display.player.status.IsPaused) return;
      if (!followPreset(world, display)) obeyWord(world, display, 'NextAW');
      tellSoon('updateStatusRealTime', display, reportOf(display));
    });
  }, WORK);
  timer.unref();
  return () => clearInterval(timer);
}
