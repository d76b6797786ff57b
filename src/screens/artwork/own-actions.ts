import { openArtworkEditor } from '@/actions/go-to-artwork';
import { askToDeleteArtwork } from '@/actions/own-lists/delete-artwork';
import { logEditArtwork } from '@/messaging/analytics/content-events';
import { EDIT_ORIGINS, LEAVE_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { NavigationService } from '@/routes/navigation-service';

import type { LeaveOrigin } from '@/hooks/page-visit';

const { MY_AREA_PORTFOLIO, MY_AREA_VAULT } = APP_CONTEXTS.MY_AREA;

interface OwnPage {
  context?: string;
  userId?: number;
  setLeaveOrigin: (origin: LeaveOrigin) => void;
  /** Closes the page, unless it shows another work by then. */
  close: () => void;
}

/**
 * The actions for works that the user uploaded or sells on consignment. Only for pages opened from their own
 * lists.
 */
export function getOwnActions(artwork: Artwork, { context, userId, setLeaveOrigin, close }: OwnPage) {
  const isUploader = Boolean(userId) && artwork.uploader.user_id === userId;
  if (context !== MY_AREA_PORTFOLIO && context !== MY_AREA_VAULT) return {};
  if (!isUploader && !artwork.is_consignee) return {};

  return {
    onEdit() {
      logEditArtwork(EDIT_ORIGINS.INFO_PAGE_CTA, artwork);
      setLeaveOrigin(LEAVE_ORIGINS.EDIT_ARTWORK);
      openArtworkEditor({ relatesTo: artwork.relatesTo, data: artwork, context });
    },
    onTransfer() {
      setLeaveOrigin(LEAVE_ORIGINS.TRANSFER_ARTWORK);
      NavigationService.push('CreateTransfer', { data: artwork, type: 'artwork', context });
    },
    ...(isUploader && {
      onDelete: () =>
        askToDeleteArtwork(artwork, () => {
          setLeaveOrigin(null);
          close();
        }),
    }),
  };
}
