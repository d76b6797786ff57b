import type { SendActionType } from '@/actions/displays/send-to-tv';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import type { MODAL_KEYS } from '@/models/modal-keys';
import type { Place } from '@/routes/place';
import type { ModalRecord } from '@/store/modals';

/** Opens the sheet: `openModal({ key: 'APPLE_TV_ACTIONS', type, device, … })`. */
export interface TvActionsEntry extends ModalRecord {
  key: typeof MODAL_KEYS.APPLE_TV_ACTIONS;
  type: SendActionType;
  device: DisplayDevice;
  /** The channel to send. */
  data?: Channel;
  /** The works to send with "PLAYBACK_QUEUE"; those of the phone's queue when absent. */
  artworks?: Artwork[];
  isFromPlayOn?: boolean;
  /** The page below, which closes once people have chosen. */
  here?: Place;
  isFromRemote?: boolean;
  /** `autoPlay` and `afterPairing` play at once, without asking. */
  autoPlay?: boolean;
  afterPairing?: boolean;
}
