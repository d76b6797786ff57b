import { useState } from 'react';

import { followList } from '@/actions/display-events/list-events';
import { loadTvStatus } from '@/actions/load-tv-status';
import { restoreQueueFromServer } from '@/actions/restore-queue';
import { useWheneverSeen } from '@/hooks/use-whenever-seen';
import { useAppSelector } from '@/store/hooks';

/** The queue of the steered TV: the app's copy, and whether it says what the TV holds. */
export function useTvQueue() {
  const queue = useAppSelector(({ aaTVPlayer }) => aaTVPlayer.playlist);
  const [state, setState] = useState<'unread' | 'read' | 'failed'>('unread');
  const [isRefreshing, setIsRefreshing] = useState(false);

  const note = (isRead: boolean) => setState(isRead ? 'read' : 'failed');
  const readQueue = () => restoreQueueFromServer().then(note);
  const readAll = async () => {
    // The news that the TV was deleted can get lost.
    void followList();
    await loadTvStatus();
    await readQueue();
  };
  // As it opens, the remote reads the status by itself.
  useWheneverSeen((isAgain) => void (isAgain ? readAll() : readQueue()));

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
    /** A queue that was not read yet only looks empty. */
    isEmpty: state === 'read' && !hasContent,
    isUnread: state === 'unread' && !hasContent,
    hasFailed: state === 'failed' && !hasContent,
    isRefreshing,
    refresh: () => void refresh(),
  };
}

export type TvQueue = ReturnType<typeof useTvQueue>;
