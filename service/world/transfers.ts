import { EMPTY_CHANNEL } from './channels';
import type { Transfer, World } from './world';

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

/** Channels by the names of their links: "demo-channel", "demo-catalog" and so on. */
const CHANNELS = {
  channel: 2003,
  catalog: 3002,
  hidden: 2029,
  empty: EMPTY_CHANNEL,
  preview: 2004,
  'locked-artcast': 2003,
  'locked-catalog': 3002,
};

/** Opens the links that ask for one. */
const PASSWORD = 'art';

/**
 * One link for each thing that a sender can offer with a work: "demo-share", "demo-loan" and so on, and one for
 * each of the channels. Those for rent and the locked ones ask for a password.
 */
export function createTransfers(artworkId: number): Transfer[] {
  const offers = Object.entries(OFFERS).map(([name, parameters], index) => ({
    uniqueSeq: `demo-${name}`,
    isActive: true,
    password: name === 'rent' ? PASSWORD : '',
    artworkId,
    actions: [{ id: String(index + 1), name, parameters: JSON.stringify(parameters) }],
  }));
  const actionsOf = (name: string) =>
    offers.find(({ uniqueSeq }) => uniqueSeq === `demo-${name}`)?.actions ?? [];
  const channels = Object.entries(CHANNELS).map(([name, channelId]) => ({
    uniqueSeq: `demo-${name}`,
    isActive: true,
    password: name.startsWith('locked') ? PASSWORD : '',
    channelId,
    actions: actionsOf(name === 'preview' ? 'sendPreview' : 'share'),
  }));
  return [...offers, ...channels];
}

/** The transfer of a link, or an error message. */
export function openTransfer({ transfers }: World, uniqueSeq: string, password = ''): Transfer | string {
  const transfer = transfers.get(uniqueSeq);
  if (!transfer?.isActive) return 'This link is no longer valid.';
  return transfer.password === password ? transfer : 'The password is wrong.';
}
