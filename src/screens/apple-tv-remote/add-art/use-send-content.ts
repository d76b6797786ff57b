import { sendToTv, type TvShipment } from '@/actions/send-to-tv';
import { showAddedToGen2TVAppToast } from '@/alerts/toast-presets';
import type { TvActionsEntry } from '@/components/displays/apple-tv-actions/entry';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import { MODAL_KEYS } from '@/models/modal-keys';
import { showShortToast } from '@/platform/short-toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { openModal } from '@/store/modals';
import { translate } from '@/strings/translate';

export interface SendOptions {
  isQueueEmpty: boolean;
  /** A TV that was just paired is asked nothing once. */
  awaitsFirstArt: boolean;
  onSend: () => void;
  onClose: () => void;
}

/** Sends at once what a TV with an empty queue is to play; any other TV's owner is asked how it goes in. */
export function useSendContent({ isQueueEmpty, awaitsFirstArt, onSend, onClose }: SendOptions) {
  const dispatch = useAppDispatch();
  const device = useAppSelector(({ remote }) => remote.current as DisplayDevice);

  return async (type: TvShipment['type'], channel?: Pick<Channel, 'id' | 'name'>) => {
    const data = channel as Channel | undefined;
    onSend();
    if (!isQueueEmpty) {
      const entry: TvActionsEntry = {
        key: MODAL_KEYS.APPLE_TV_ACTIONS,
        type,
        device,
        data,
        isFromRemote: true,
        afterPairing: awaitsFirstArt,
      };
      if (awaitsFirstArt) onClose();
      dispatch(openModal(entry));
      return;
    }
    onClose();
    if (await sendToTv(device, { type, channel: data, isFromRemote: true }, 'Play')) {
      showAddedToGen2TVAppToast(device);
    } else {
      showShortToast(translate('alerts').oopsSomethingWrong);
    }
  };
}
