import type { PresetAction } from '@/models/artwork';

import type { World } from './world';

/** A private link to one work or one channel, with what its recipient may do. */
export interface Transfer {
  uniqueSeq: string;
  isActive: boolean;
  /** Empty when the link needs none. */
  password: string;
  artworkId?: number;
  channelId?: number;
  actions: PresetAction[];
}

/** The transfer behind a link, or the reason why it does not open. */
export function openTransfer({ transfers }: World, uniqueSeq: string, password = ''): Transfer | string {
  const transfer = transfers.get(uniqueSeq);
  if (!transfer?.isActive) return 'This link is no longer valid.';
  return transfer.password === password ? transfer : 'The password is wrong.';
}
