import { useEffect, useState } from 'react';

import { readPlayingArtwork, type PlayingArtwork } from '@/actions/read-playing-artwork';
import type { CurrentStatus } from '@/models/display';
import { parseToUTCDate } from '@/models/display-contact';
import { detectTVType } from '@/models/display-platforms';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';

import { useConnectionStage } from './use-connection-stage';

/** Changes when another work plays, and not with every report. */
const describeItem = ({ CurItem, CurChannel, CurContentType, ...tv }: CurrentStatus = {}) =>
  [
    tv.currentArtwork,
    tv.originalArtworkChannelID ?? tv.currentChannel,
    CurItem,
    CurChannel,
    CurContentType,
    Boolean(tv.Playlist),
  ].join();

/** Whether the steered display can be reached: a TV app says so, an older player has been heard of lately. */
export function useIsSteeredOnline(): boolean {
  const isTvApp = useAppSelector(({ remote }) => detectTVType(remote.current.platform).isNewTVPlatform);
  const isOnline = useAppSelector(({ remote }) => Boolean(remote.current.is_online));
  const lastContact = useAppSelector(({ remote }) => remote.status.last_accessed);
  const stage = useConnectionStage(
    typeof lastContact === 'string' ? parseToUTCDate(lastContact) : lastContact,
  );
  return isTvApp ? isOnline : stage !== 4;
}

/** The work that the steered display plays. It is looked up only while somebody looks (`isWatching`). */
export function usePlayingArtwork(isWatching = true) {
  const id = useAppSelector(({ remote }) => remote.current.id);
  const item = useAppSelector(({ remote }) => describeItem(remote.status.current_status));
  const isOnline = useIsSteeredOnline();
  const [found, setFound] = useState<{ id: typeof id; item?: string; artwork?: PlayingArtwork }>({ id });

  useEffect(() => {
    if (id === undefined || !isOnline || !isWatching) return;
    const { current, status } = store.getState().remote;
    const { isNewTVPlatform } = detectTVType(current.platform);
    let isWanted = true;
    void readPlayingArtwork(status.current_status ?? {}, isNewTVPlatform).then((artwork) => {
      if (!isWanted) return;
      // An older player may play on without saying what.
      setFound((last) => ({
        id,
        item,
        artwork: artwork ?? (!isNewTVPlatform && last.id === id ? last.artwork : undefined),
      }));
    });
    return () => {
      isWanted = false;
    };
  }, [id, item, isOnline, isWatching]);

  const isShown = found.id === id && isOnline;
  return {
    isOnline,
    artwork: isShown ? found.artwork : undefined,
    isLoading: isWatching && isOnline && id !== undefined && (found.id !== id || found.item !== item),
  };
}
