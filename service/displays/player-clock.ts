import type { PushHub } from '../http/push-hub';
import type { World } from '../world/world';
import { isTvApp, presentDisplay, type StoredDisplay } from './displays';
import { followPreset, obeyWord } from './older-player';
import { reactions } from './reactions';

/** Time per work, in milliseconds. */
const WORK = 60_000;

/** The status that an older player sends unasked. */
export function reportOf(display: StoredDisplay) {
  const { device, player } = display;
  return {
    lastAccessed: presentDisplay(display).last_accessed,
    ETAG: `${device.id}-${player.reports}`,
    ...player.status,
  };
}

/** Moves older players on to the next work by timer. Returns a function that stops it. */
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
