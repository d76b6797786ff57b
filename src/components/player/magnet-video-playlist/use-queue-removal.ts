import { useEffect, useRef, useState } from 'react';

import { keyOfEntry } from '@/models/playing-item';
import type { QueueEntry } from '@/models/queue';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';

/** Duration of a row's closing animation. */
export const LEAVING_MS = 250;

const NOTHING: ReadonlySet<string> = new Set();

/** Asks for confirmation, animates the rows out, then calls `remove`. The current work is never removed. */
export function useQueueRemoval(current: QueueEntry | null, remove: (entries: QueueEntry[]) => void) {
  const [leaving, setLeaving] = useState(NOTHING);
  // Another work may have started by the time people confirm.
  const playing = useRef(current);
  useEffect(() => {
    playing.current = current;
  }, [current]);
  const texts = translate('videoPlayer');

  const ask = (entries: QueueEntry[], isSeveral = entries.length > 1) => {
    const leave = () => {
      const playingKey = playing.current && keyOfEntry(playing.current);
      const removable = entries.filter((entry) => keyOfEntry(entry) !== playingKey);
      if (removable.length < entries.length) systemAlert(texts.cannotDeleteCurrent);
      if (!removable.length) return;
      setLeaving(new Set(removable.map(keyOfEntry)));
      setTimeout(() => {
        setLeaving(NOTHING);
        remove(removable);
        showShortToast(isSeveral ? texts.artworksRemoved : texts.artworkRemoved);
      }, LEAVING_MS);
    };
    systemAlert(texts.makeSureAlertTitle, isSeveral ? texts.removeArtworksText : texts.removeArtworkText, [
      { text: texts.noAlertButton, style: 'cancel' },
      { text: texts.removeArtworksAlertButton, onPress: leave },
    ]);
  };
  return { leaving, ask };
}
