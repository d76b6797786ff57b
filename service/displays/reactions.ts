import type { PushHub } from '../http/push-hub';
import { isTvApp, type StoredDisplay } from './displays';

/** What the service itself has done with a display reaches the phones after this time, in milliseconds. */
const NEWS = 120;
/** How long a display takes to act. Until then its last report stands. */
const ACTION = { tvApp: 300, player: 1000 };

/** Displays live by their own clock: they act after the call has been answered, and only then report. */
export function reactions(hub: PushHub) {
  const report = (
    command: string,
    { device, owner }: StoredDisplay,
    data: object = {},
    exceptToken?: string,
  ) => hub.tell(command, { userId: owner, deviceId: device.id, ...data }, exceptToken);

  return {
    tellSoon(...news: Parameters<typeof report>) {
      setTimeout(() => report(...news), NEWS).unref();
    },
    /** `deed` gives the events that it leads to. A display that is off does nothing. */
    actLater(display: StoredDisplay, deed: () => string[]) {
      const act = () => {
        if (display.isOn) deed().forEach((command) => report(command, display));
      };
      setTimeout(act, isTvApp(display) ? ACTION.tvApp : ACTION.player).unref();
    },
  };
}
