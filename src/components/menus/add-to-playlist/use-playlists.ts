/*
 * Loads playlists while a dialog is open and gives its state as one value: undefined, 'failed' or
 * the list.
 */
import { useEffect, useState } from 'react';

import { loadPlaylists } from '@/actions/own-lists/add-to-playlist';
import type { Channel } from '@/models/channel';
import { easeLayout } from '@/platform/eased-layout';

/** The person's playlists, reloaded on each opening; `undefined` while loading. */
export function usePlaylists(isOpen: boolean) {
  const [playlists, setPlaylists] = useState<Channel[] | 'failed'>();
  const [attempt, setAttempt] = useState(0);
  const [wasOpen, setWasOpen] = useState(false);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setPlaylists(undefined);
  }

  // Cleanup marks the request as no longer awaited, so a late response can't fill a later opening.
  useEffect(() => {
    if (!isOpen) return;
    let isAwaited = true;
    void loadPlaylists().then((loaded) => {
      if (!isAwaited) return;
      easeLayout();
      setPlaylists(loaded ?? 'failed');
    });
    return () => {
      isAwaited = false;
    };
  }, [isOpen, attempt]);

  // Raising `attempt` restarts the effect, since `isOpen` hasn't changed.
  const retry = () => {
    setPlaylists(undefined);
    setAttempt(attempt + 1);
  };
  return { playlists, retry };
}
