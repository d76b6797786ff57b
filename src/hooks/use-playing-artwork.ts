import { useState } from 'react';

import { readPlayingArtwork, type PlayingArtwork } from '@/actions/displays/read-playing-artwork';
import type { CurrentStatus } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';

import { useIsDisplayOnline } from './use-is-display-online';
import { useRead } from './use-read';

/** Changes when another work plays, not with every status report. */
const describeItem = ({ CurItem, CurChannel, CurContentType, ...tv }: CurrentStatus = {}) =>
  [
    tv.currentArtwork,
    tv.originalArtworkChannelID ?? tv.currentChannel,
    CurItem,
    CurChannel,
    CurContentType,
    Boolean(tv.Playlist),
  ].join();

/** The work that the steered display plays. Loaded only while `isWatching`. */
export function usePlayingArtwork(isWatching = true) {
  const current = useAppSelector(({ remote }) => remote.current);
  const { id, platform } = current;
  const item = useAppSelector(({ remote }) => describeItem(remote.status.current_status));
  const isOnline = useIsDisplayOnline(current);
  const [found, setFound] = useState<{ id: typeof id; item?: string; artwork?: PlayingArtwork }>({ id });

  const { isNewTVPlatform } = detectTVType(platform);
  useRead(
    id !== undefined && isOnline && isWatching ? `${id} ${platform} ${item}` : null,
    () => readPlayingArtwork(store.getState().remote.status.current_status ?? {}, isNewTVPlatform),
    (artwork) =>
      // An older player may play on without reporting what: keep the last work.
      setFound((last) => ({
        id,
        item,
        artwork: artwork ?? (!isNewTVPlatform && last.id === id ? last.artwork : undefined),
      })),
  );

  const isShown = found.id === id && isOnline;
  return {
    isOnline,
    artwork: isShown ? found.artwork : undefined,
    isLoading: isWatching && isOnline && id !== undefined && (found.id !== id || found.item !== item),
  };
}
