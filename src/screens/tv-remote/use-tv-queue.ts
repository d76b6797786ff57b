import { useState } from 'react';

import { followList } from '@/actions/displays/display-events/list-events';
import { loadTvStatus } from '@/actions/displays/load-tv-status';
import { restoreQueueFromServer } from '@/actions/displays/restore-queue';
import { useWheneverSeen } from '@/hooks/use-whenever-seen';
import { useAppSelector } from '@/store/hooks';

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
