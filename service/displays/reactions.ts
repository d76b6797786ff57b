import type { PushHub } from '../http/push-hub';
import { isTvApp, type StoredDisplay } from './displays';

/** Delay of push events for changes that the service makes itself, in milliseconds. */
const NEWS = 120;
/** Time until a display runs a command, in milliseconds. Until then its status is the old one. */
const ACTION = { tvApp: 300, player: 1000 };

/** Displays run a command after the response has been sent, and only then report their status. */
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
    /** `deed` returns the events to send. It doesn't run if the display is off. */
    actLater(display: StoredDisplay, deed: () => string[]) {
      const act = () => {
        if (display.isOn) deed().forEach((command) => report(command, display));
      };
      setTimeout(act, isTvApp(display) ? ACTION.tvApp : ACTION.player).unref();
    },
  };
}
