import { useState } from 'react';

import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import type { QueueEntry } from '@/store/video-player';
import { translate } from '@/strings/translate';

import { keyOfEntry } from './queue-rows';

/** How long a row takes to close. */
export const LEAVING_MS = 250;

const NOTHING: ReadonlySet<string> = new Set();

/** Asks before works leave the queue, and lets their rows close first. */
export function useQueueRemoval(remove: (entries: QueueEntry[]) => void) {
  const [leaving, setLeaving] = useState(NOTHING);
  const texts = translate('videoPlayer');

  const ask = (entries: QueueEntry[], isSeveral = entries.length > 1) => {
    const leave = () => {
      setLeaving(new Set(entries.map(keyOfEntry)));
      setTimeout(() => {
        setLeaving(NOTHING);
        remove(entries);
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
