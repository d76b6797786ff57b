import { sendToTv, type TvShipment } from '@/actions/displays/send-to-tv';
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
  /** The TV was just paired: the first art plays at once, without asking where it goes in the queue. */
  awaitsFirstArt: boolean;
  /** Not called for an empty queue, into which art goes without a question anyway. */
  onSend: () => void;
  onClose: () => void;
}

/** Sends at once if the TV's queue is empty; otherwise asks first where it goes in the queue. */
export function useSendContent({ isQueueEmpty, awaitsFirstArt, onSend, onClose }: SendOptions) {
  const dispatch = useAppDispatch();
  const device = useAppSelector(({ remote }) => remote.current as DisplayDevice);

  return async (type: TvShipment['type'], channel?: Pick<Channel, 'id' | 'name'>) => {
    const data = channel as Channel | undefined;
    if (!isQueueEmpty) {
      onSend();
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
