import { useEffect, useState } from 'react';

import { followList } from '@/actions/display-events/list-events';
import { loadTvStatus } from '@/actions/load-tv-status';
import { restoreQueueFromServer } from '@/actions/restore-queue';
import { useAppSelector } from '@/store/hooks';

/** The queue of the steered TV: the app's copy, and whether it says what the TV holds. */
export function useTvQueue() {
  const queue = useAppSelector(({ aaTVPlayer }) => aaTVPlayer.playlist);
  const [state, setState] = useState<'unread' | 'read' | 'failed'>('unread');
  const [isRefreshing, setIsRefreshing] = useState(false);

  const note = (isRead: boolean) => setState(isRead ? 'read' : 'failed');
  useEffect(() => {
    void restoreQueueFromServer().then(note);
  }, []);

  const refresh = async () => {
    if (isRefreshing) return;
    setIsRefreshing(true);
    // The news that the TV was deleted can get lost.
    void followList();
    await loadTvStatus();
    note(await restoreQueueFromServer());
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
