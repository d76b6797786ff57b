import { Hono } from 'hono';

import type { PushHub } from '../http/push-hub';
import { toServiceTime } from '../world/members';
import type { World } from '../world/world';
import { isTvApp } from './displays';
import { reactions } from './reactions';

interface DisplayChange {
  isOn?: boolean;
}

/** What a test can do with a display that only somebody in its room could. */
export function displaySwitches(getWorld: () => World, hub: PushHub) {
  const { tellSoon } = reactions(hub);
  return new Hono().post('/test/displays/:id', async (c) => {
    const display = getWorld().displays.get(Number(c.req.param('id')));
    if (!display) return c.notFound();
    const { isOn = display.isOn } = await c.req.json<DisplayChange>();
    if (isOn !== display.isOn) {
      display.isOn = isOn;
      display.device.last_accessed = toServiceTime(new Date());
      if (isTvApp(display)) tellSoon('updateDevicePresence', display, { isOnline: isOn });
      // An older player that goes off just falls silent.
      else if (isOn) {
        tellSoon('updateStatusRealTime', display, {
          lastAccessed: display.device.last_accessed,
          ETAG: `${display.device.id}-${display.player.reports}`,
        });
      }
    }
    return c.json({ isOn });
  });
}
