import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { followList } from '@/actions/displays/display-events/list-events';
import { loadTvStatus } from '@/actions/displays/load-tv-status';
import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import { restoreQueueFromServer } from '@/actions/displays/restore-queue';
import { oneAtATime } from '@/actions/timing/one-at-a-time';
import { useWheneverSeen } from '@/hooks/use-whenever-seen';
import { canRegisterUnasked, isNotificationPermissionsGranted } from '@/messaging/push/registration';
import { isInSight } from '@/platform/in-sight';
import { useAppSelector } from '@/store/hooks';

/** In milliseconds. */
const POLL_INTERVAL = 5000;

const pollOnce = oneAtATime();

/**
 * Polls the steered TV while its remote is in front, on iPhones without permission for notifications: only these get
 * no push messages. One poll at a time, however long the requests take.
 */
function usePollWithoutMessages(read: () => Promise<unknown>) {
  const id = useAppSelector(({ remote }) => remote.current.id);
  const isFocused = useIsFocused();
  const poll = useEffectEvent(async () => {
    if (isInSight() && !(await isNotificationPermissionsGranted())) await read();
  });
  useEffect(() => {
    if (canRegisterUnasked || !isFocused || id === undefined) return;
    const timer = setInterval(() => void pollOnce(id, poll), POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [id, isFocused]);
}

/** The steered TV's queue from the store, and whether it is up to date. */
export function useTvQueue() {
  const queue = useAppSelector(({ aaTVPlayer }) => aaTVPlayer.playlist);
  const [state, setState] = useState<'unread' | 'read' | 'failed'>('unread');
  const [isRefreshing, setIsRefreshing] = useState(false);

  // Once read, the queue in the store is kept up to date by the TV's messages.
  const note = (isRead: boolean) => setState((before) => (isRead || before === 'read' ? 'read' : 'failed'));
  const readQueue = () => restoreQueueFromServer().then(note);
  const readAll = async () => {
    // The message that the TV was deleted can get lost.
    void followList();
    await loadTvStatus();
    await readQueue();
  };
  // On mount, the controls already load the status.
  useWheneverSeen((isAgain) => void (isAgain ? readAll() : readQueue()));
  usePollWithoutMessages(() => Promise.all([refreshDisplayStatus(), readQueue()]));

  const refresh = async () => {
    if (isRefreshing) return;
    setIsRefreshing(true);
    await readAll();
    setIsRefreshing(false);
  };

  const hasContent = queue.artworks.length > 0 || queue.channels.length > 0;
  return {
    queue,
    hasContent,
    /** An empty store doesn't mean an empty queue until it was read. */
    isEmpty: state === 'read' && !hasContent,
    isUnread: state === 'unread' && !hasContent,
    hasFailed: state === 'failed' && !hasContent,
    isRefreshing,
    refresh: () => void refresh(),
  };
}

export type TvQueue = ReturnType<typeof useTvQueue>;
