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

const OFFERS: Record<string, object> = {
  share: {},
  loan: { periodInMonths: 2, periodType: 'M' },
  rent: { price: 3, currency: 'USD', periodInMonths: 3, periodType: 'M' },
  download: { downloadResolution: 'original' },
  transferOwnership: { specificEdition: 2 },
  buy: { price: 25, currency: 'USD' },
  consign: {},
  sendPreview: {},
};

/**
 * One link for each thing that a sender can offer: "demo-share", "demo-loan" and so on, and "demo-channel". The
 * one for rent opens with the password "art".
 */
export function createTransfers(artworkId: number, channelId: number): Transfer[] {
  const offers = Object.entries(OFFERS).map(([name, parameters], index) => ({
    uniqueSeq: `demo-${name}`,
    isActive: true,
    password: name === 'rent' ? 'art' : '',
    artworkId,
    actions: [{ id: String(index + 1), name, parameters: JSON.stringify(parameters) }],
  }));
  const [{ actions }] = offers;
  return [...offers, { uniqueSeq: 'demo-channel', isActive: true, password: '', channelId, actions }];
}

/** The transfer behind a link, or the reason why it does not open. */
export function openTransfer({ transfers }: World, uniqueSeq: string, password = ''): Transfer | string {
  const transfer = transfers.get(uniqueSeq);
  if (!transfer?.isActive) return 'This link is no longer valid.';
  return transfer.password === password ? transfer : 'The password is wrong.';
}
