import { useState } from 'react';

import { getArtworkData } from '@/api/content';
import { useRead } from '@/hooks/use-read';

import type { AWPopupProps, MenuArtwork } from './props';

/**
 * The menu's work. List responses lack its audio guide and may be outdated, so each opening loads the full record.
 * Responses for another work, or after closing, are ignored.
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
      // Keeps the fields that only list responses contain.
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
