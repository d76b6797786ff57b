import { useState } from 'react';

import { getArtworkData } from '@/api/content';
import { useRead } from '@/hooks/use-read';

import type { AWPopupProps, MenuArtwork } from './props';

/**
 * The work of the menu. Lists leave out its audio guide and may have grown old, so each opening asks for the
 * whole record; one that arrives for another work, or after the closing, counts no more.
 */
export function useFreshArtwork({ awInfo, chInfo, isOpen }: AWPopupProps) {
  const [copy, setCopy] = useState({ id: awInfo.id, artwork: awInfo });
  if (copy.id !== awInfo.id) setCopy({ id: awInfo.id, artwork: awInfo });
  const { id, artwork } = copy;
  const channelId = chInfo?.id;
  const isComplete = Boolean(artwork.educational_file?.path);

  useRead(
    isOpen && !isComplete ? `${id} ${channelId}` : null,
    () => getArtworkData(id, channelId),
    (fresh) => {
      if (!fresh) return;
      // What only the list knows of the work stays.
      setCopy(({ artwork: { relatesTo, channelID, downloaded } }) => ({
        id,
        artwork: { ...fresh, relatesTo, channelID, downloaded },
      }));
    },
  );

  const setDownloaded = (downloaded: boolean) =>
    setCopy((current) => (current.id === id ? { id, artwork: { ...current.artwork, downloaded } } : current));
  return [artwork satisfies MenuArtwork, setDownloaded] as const;
}
