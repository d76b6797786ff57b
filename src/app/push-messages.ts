import { setPushListeners } from '@/platform/push';

/**
 * On Android a message can arrive while only this code runs, so the handlers are fetched when they are needed.
 * They ask the service, so the stored environment must be in force (`prepared`); a tap also needs a screen to
 * start from (`shown`).
 */
export function listenToPushMessages(prepared: Promise<unknown>, shown: Promise<unknown>) {
  setPushListeners({
    onMessage: async (message) => {
      await prepared;
      const [{ notificationHandler }, { remoteNotificationHandler }] = await Promise.all([
        import('@/messaging/push/notification-handler'),
        import('@/actions/display-events/display-events'),
      ]);
      await notificationHandler(message, remoteNotificationHandler);
    },
    onTap: async (message) => {
      await shown;
      const { notificationClickHandler } = await import('@/messaging/notices/notice-taps');
      notificationClickHandler(message);
    },
  });
}
