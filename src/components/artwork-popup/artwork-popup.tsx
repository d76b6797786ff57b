import { AdaptedModal } from '@/components/bottom-modals/adapted-modal';
import { PopupHead } from '@/components/popup-head/popup-head';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { getArtworkImage } from '@/view-models/artwork-media';

export interface AWPopupProps {
  isOpen: boolean;
  onClose: () => void;
  awInfo: Artwork;
  /** The channel that the work was shown in. */
  chInfo?: Channel;
  context?: string;
  artTour?: boolean;
  isUserAuthorized?: boolean;
}

/** The context menu of a work. */
export function AWPopup({ isOpen, onClose, awInfo }: AWPopupProps) {
  const { thumbnail_path, filename, status, title, artist } = awInfo;
  return (
    <AdaptedModal isOpen={isOpen} onClose={onClose} label={title} applyText={translate('buttons').close}>
      <PopupHead
        image={getArtworkImage(thumbnail_path, filename.endsWith('.zip'), status)}
        title={title}
        subtitle={artist.display_name}
      />
    </AdaptedModal>
  );
}
