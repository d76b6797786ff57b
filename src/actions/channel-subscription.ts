/** What adding an artcast or a catalogue to one's own area and removing it have in common. */
import { subscribeToChannel, unsubscribeToChannel } from '@/api/favorites';
import { toggleTransferSubscribe } from '@/api/transfers';
import type { ApiResponse } from '@/models/api-response';
import type { Channel } from '@/models/channel';
import type { TransferParams } from '@/models/transfer';

import { oneAtATime } from './one-at-a-time';

export interface SubscriptionOptions {
  /** The private link that the channel was opened from. */
  transfer?: TransferParams;
  isUserAuthorized?: boolean;
  /** Tells the page below why it is left: here for no reason that analytics would name. */
  setLeaveOrigin?: (origin?: string) => void;
}

type Mode = 'subscribe' | 'unsubscribe';
type Reply = ApiResponse | undefined;

/** Until a channel's change is answered, another press on it does nothing. */
export const changeOnce = oneAtATime();

export function sendSubscription({ id }: Channel, mode: Mode, transfer?: TransferParams): Promise<Reply> {
  if (!transfer) return mode === 'subscribe' ? subscribeToChannel(id) : unsubscribeToChannel(id);
  const { publishUniqueSeq, password, actionParameters } = transfer;
  const [action] = [actionParameters].flat();
  return toggleTransferSubscribe(id, publishUniqueSeq, action?.parameters ?? '{}', password, mode);
}

/** A refusal isn't the only failure: a reply that got lost or that says nothing changes nothing either. */
export const isConfirmed = (reply: Reply) => reply?.message?.type === 'success';
