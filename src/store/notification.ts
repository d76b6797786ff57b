import type { PushMessage } from '@/models/push-message';

import { createAction, createReducer } from './build-slice';

/** Notices that arrived by push while the app is open. */
export interface NotificationState {
  currentNotification: PushMessage | null;
  queue: PushMessage[];
}

const initialState: NotificationState = { currentNotification: null, queue: [] };

export const showNotification = createAction<PushMessage>('SHOW_NOTIFICATION');
export const showNextNotification = createAction('SHOW_NEXT_NOTIFICATION');

export const notificationReducer = createReducer(initialState, (on) => {
  on(showNotification, ({ currentNotification, queue }, message) =>
    currentNotification
      ? { currentNotification, queue: [...queue, message] }
      : { currentNotification: message, queue },
  );
  on(showNextNotification, ({ queue: [next = null, ...waiting] }) => ({
    currentNotification: next,
    queue: waiting,
  }));
});
