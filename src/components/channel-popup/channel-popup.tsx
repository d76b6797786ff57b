import { AdaptedModal } from '@/components/bottom-modals/adapted-modal';
import { PopupHead } from '@/components/popup-head/popup-head';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { getChannelImage } from '@/view-models/channel';

export interface ChPopupProps {
  isOpen: boolean;
  onClose: () => void;
  data: Channel;
  context?: string;
  isUserAuthorized?: boolean;
}

/** The context menu of a channel. */
export function ChPopup({ isOpen, onClose, data }: ChPopupProps) {
  return (
    <AdaptedModal isOpen={isOpen} onClose={onClose} label={data.name} applyText={translate('buttons').close}>
      <PopupHead image={getChannelImage(data)} title={data.name} subtitle={data.creator.display_name} />
    </AdaptedModal>
  );
}
