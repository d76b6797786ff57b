/** Shared by the subscriptions to artcasts and catalogues. */
import { subscribeToChannel, unsubscribeToChannel } from '@/api/favorites';
import { toggleTransferSubscribe } from '@/api/transfers';
import type { ApiResponse } from '@/models/api-response';
import type { Channel } from '@/models/channel';
import type { TransferParams } from '@/models/transfer';
import { systemAlert } from '@/platform/system-alert';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { oneAtATime } from '../timing/one-at-a-time';

export interface SubscriptionOptions {
  /** Set if the channel was opened from a private link. */
  transfer?: TransferParams;
  isUserAuthorized?: boolean;
  /** Sets the reason for leaving the page, for analytics; called without one here. */
  setLeaveOrigin?: (origin?: string) => void;
  /** Shows that a removal is running, which begins once its question has been answered. */
  run?: (removal: () => Promise<void>) => Promise<void>;
}

type Mode = 'subscribe' | 'unsubscribe';
type Reply = ApiResponse | undefined;

/** Ignores further presses for a channel while its request is pending. */
export const changeOnce = oneAtATime();

export function sendSubscription({ id }: Channel, mode: Mode, transfer?: TransferParams): Promise<Reply> {
  if (!transfer) return mode === 'subscribe' ? subscribeToChannel(id) : unsubscribeToChannel(id);
  const { publishUniqueSeq, password, actionParameters } = transfer;
  const [action] = [actionParameters].flat();
  return toggleTransferSubscribe(id, publishUniqueSeq, action?.parameters ?? '{}', password, mode);
}

/** Only an explicit success counts: a lost or unclear response changes nothing. */
export const isConfirmed = (reply: Reply) => reply?.message?.type === 'success';

/** Once it is removed, only a private link brings it back. Some records don't say whether they are hidden. */
export const isHiddenFromViewer = ({ visible, creator }: Channel) =>
  visible === false && creator?.user_id !== store.getState().userData.id;

export function askToRemove(
  { id }: Channel,
  title: string,
  question: string,
  remove: () => Promise<void>,
  run: SubscriptionOptions['run'] = (removal) => removal(),
) {
  systemAlert(title, question, [
    { text: translate('buttons').cancel, style: 'cancel' },
    { text: translate('buttons').remove, onPress: () => void run(() => changeOnce(id, remove)) },
  ]);
}
