import { setPushListeners } from '@/platform/push';

import { untilLoaded } from './until-loaded';

/**
 * On Android a message can arrive while only this code runs, so the handlers are loaded on demand. They send
 * requests, so the stored environment must be applied first (`prepared`); a tap also needs a screen to navigate
 * from (`shown`).
 */
export function listenToPushMessages(prepared: Promise<unknown>, shown: Promise<unknown>) {
  setPushListeners({
    onMessage: async (message) => {
      await prepared;
      const [{ notificationHandler }, { remoteNotificationHandler }] = await untilLoaded(() =>
        Promise.all([
          import('@/messaging/push/notification-handler'),
          import('@/actions/displays/display-events/display-events'),
        ]),
      );
      await notificationHandler(message, remoteNotificationHandler);
    },
    onTap: async (message) => {
      await shown;
      const { notificationClickHandler } = await untilLoaded(() => import('@/messaging/notices/notice-taps'));
      notificationClickHandler(message);
    },
  });
}
