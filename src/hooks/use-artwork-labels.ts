import type { Artwork } from '@/models/artwork';
import { getArtworkLabels } from '@/view-models/artwork-labels';

import { useIsSaved } from './use-is-saved';
import { useViewer } from './use-viewer';

/** The labels of a work, updated when the person saves or removes it elsewhere. */
export function useArtworkLabels(artwork: Artwork, showHiddenLabel?: boolean, short?: boolean) {
  const viewer = useViewer(useIsSaved(artwork.id));
  return getArtworkLabels(artwork, viewer, showHiddenLabel, short);
}
