import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { TransferParams, TransferPresetAction } from '@/models/transfer';

export const ARTWORK_ACTION_IDS = {
  RENT: 'rent',
  BORROW: 'borrow',
  END_BORROW: 'endBorrow',
  BUY: 'buy',
  ACCEPT: 'accept',
  ADD: 'add',
  DISCARD: 'discard',
  LOAN: 'loan',
  END_LOAN: 'endLoan',
  CONSIGN: 'consign',
  REMOVE_CONSIGN: 'removeConsign',
  TRANSFER_OWNERSHIP: 'transferOwnership',
  INQUIRE: 'inquire',
  DOWNLOAD: 'download',
  REMOVE: 'remove',
} as const;

const { END_BORROW, END_LOAN, REMOVE_CONSIGN, TRANSFER_OWNERSHIP, ...sameNames } = ARTWORK_ACTION_IDS;

/** The same ids, some under shorter names. */
export const ArtworkActions = {
  ...sameNames,
  ENDBORROW: END_BORROW,
  ENDLOAN: END_LOAN,
  REMOVECONSIGN: REMOVE_CONSIGN,
  OWNERSHIP: TRANSFER_OWNERSHIP,
} as const;

/** The version of these rules. */
export const version = '1.01';

export type ArtworkActionId = (typeof ARTWORK_ACTION_IDS)[keyof typeof ARTWORK_ACTION_IDS];

/** One thing that a person may do with a work; `params` is sent to the service with it. */
export interface ArtworkActionEntry {
  id: ArtworkActionId;
  params: string | Record<string, unknown> | null;
}

const ID = ARTWORK_ACTION_IDS;

const DEFAULT_LOAN_PRESET_ID = '3';

/** The leading integer of a number or text; else NaN, for which every comparison is false. */
const whole = (value: number | string | undefined) => parseInt(String(value), 10);

export function readJson(text: string): Record<string, unknown> | undefined {
  try {
    return (JSON.parse(text) as Record<string, unknown> | null) ?? undefined;
  } catch {
    return undefined;
  }
}

const isOwner = ({ user_id }: Artwork, userId?: number) => userId !== undefined && user_id === userId;

export const isFree = ({ sale_type }: Pick<Artwork, 'sale_type'>) =>
  sale_type === 'FRE' || sale_type === 'FCC';

const isSoldOut = ({ total_copies, purchased_copies }: Artwork) =>
  whole(total_copies) > 0 && whole(purchased_copies) >= whole(total_copies);

/** Taken off sale, or sold out. False if the record lacks what tells it: whoever is offered the work can order it. */
export const isOffSale = (artwork: Artwork) => (artwork.sale_type ?? 'SRB') !== 'SRB' || isSoldOut(artwork);

const isBuyEnabled = ({ sale_type, total_copies, purchased_copies, editions }: Artwork) =>
  sale_type === 'SRB' && whole(purchased_copies) < whole(total_copies) && Boolean(editions);

/** Editions exist and the first one is not this person's. */
const userOwnsAnEdition = ({ editions }: Artwork, userId?: number) =>
  editions?.length > 0 && editions[0].purchased_user_id !== userId;

/** The work is in a channel of somebody who neither uploaded it nor sells it for its artist. */
const isOfAnotherOwner = ({ channel_owner_is_consignee, uploader }: Artwork, channel: Channel) =>
  !channel_owner_is_consignee && Boolean(uploader) && uploader.user_id !== channel.user_id;

function isInquire(artwork: Artwork, channel: Channel | undefined, userId?: number): boolean {
  const { sale_type, is_accepted } = artwork;
  if (isOwner(artwork, userId) || is_accepted) return false;
  if (!sale_type || sale_type === 'WIP' || sale_type === 'PRE') return true;
  if (sale_type === 'SRB' && isSoldOut(artwork)) return true;
  if (!channel) return false;
  return (
    (Boolean(channel.type) && channel.type !== 'CT') ||
    isOfAnotherOwner(artwork, channel) ||
    (channel.type === 'CT' && channel.commercial_rule === 'inquire' && !isFree(artwork))
  );
}

/** The terms on which a catalogue lends the work; none when it doesn't. */
function loanTermsIn(artwork: Artwork, channel: Channel, userId?: number) {
  const isRefused =
    !artwork.sale_type ||
    channel.type !== 'CT' ||
    artwork.uploader_type !== 'ARTIST' ||
    isOfAnotherOwner(artwork, channel) ||
    artwork.is_accepted ||
    userOwnsAnEdition(artwork, userId) ||
    artwork.BusinessRestrictions?.maxLoans === 0;
  if (isRefused) return undefined;
  const preset = artwork.default_preset_actions?.find(({ id }) => id === DEFAULT_LOAN_PRESET_ID);
  return preset && readJson(preset.parameters);
}

/** What the person already holds, and how to give it back. */
function heldStates(artwork: Artwork): ArtworkActionEntry[] {
  const period = { periodInMonths: artwork.loan_period, periodType: artwork.loan_period_type };
  const held: ArtworkActionEntry[] = [];
  if (artwork.is_accepted) held.push({ id: ID.DISCARD, params: null });
  if (artwork.is_loaned) held.push({ id: ID.END_LOAN, params: JSON.stringify(period) });
  if (artwork.is_rented) held.push({ id: ID.END_BORROW, params: JSON.stringify({ ...period, price: 0 }) });
  if (artwork.is_consignee) held.push({ id: ID.REMOVE_CONSIGN, params: null });
  return held;
}

/** What a private link offers, in its own order. */
function fromPreset(
  preset: TransferPresetAction,
  artwork: Artwork,
  share: TransferParams,
): ArtworkActionEntry[] {
  const { name, parameters, price, additionalPrice } = preset;
  const { publishUniqueSeq, password, isActive: isArtworkTransfer } = share;
  const edition = {
    totalCopies: Number(artwork.total_copies),
    specificEdition: readJson(parameters)?.specificEdition,
  };
  switch (name) {
    case 'share':
      return [{ id: ID.ACCEPT, params: { name, parameters } }];
    case 'transferOwnership':
      return [{ id: ID.TRANSFER_OWNERSHIP, params: { publishUniqueSeq, password, parameters, ...edition } }];
    case 'loan':
      return [{ id: ID.LOAN, params: { name, parameters, publishUniqueSeq } }];
    case 'rent':
      return [
        {
          id: ID.RENT,
          params: { parameters, publishUniqueSeq, password, isArtworkTransfer, price, additionalPrice },
        },
      ];
    case 'consign':
      return [
        {
          id: ID.CONSIGN,
          params: { publishUniqueSeq, password, actionId: preset.id, actionParameters: parameters },
        },
      ];
    case 'buy':
      return [
        {
          id: ID.BUY,
          params: { parameters, price, publishUniqueSeq, password, ...edition, isArtworkTransfer },
        },
      ];
    case 'download':
      return [{ id: ID.DOWNLOAD, params: parameters }];
    default:
      return [];
  }
}

const purchase = ({ price, currency }: Artwork, channel?: Channel): ArtworkActionEntry => ({
  id: ID.BUY,
  params: { price, currency, ...(channel && { channelId: channel.id }) },
});

const freeEntry = ({ is_added }: Artwork): ArtworkActionEntry => ({
  id: is_added ? ID.REMOVE : ID.ADD,
  params: null,
});

function withoutChannel(artwork: Artwork, userId?: number): ArtworkActionEntry[] {
  const entries: ArtworkActionEntry[] = [];
  if (isInquire(artwork, undefined, userId)) entries.push({ id: ID.INQUIRE, params: null });
  if (artwork.is_accepted) entries.push({ id: ID.DISCARD, params: null });
  else if (artwork.is_rented) entries.push({ id: ID.END_BORROW, params: null });
  if (isBuyEnabled(artwork)) entries.push(purchase(artwork));
  else if (isFree(artwork)) entries.push(freeEntry(artwork));
  return entries;
}

function inChannel(artwork: Artwork, channel: Channel, userId?: number): ArtworkActionEntry[] {
  const { is_accepted, is_loaned, is_rented } = artwork;
  const entries: ArtworkActionEntry[] = [];
  const rule = channel.type === 'AC' ? undefined : channel.commercial_rule;
  const inquires = isInquire(artwork, channel, userId);

  if (rule === 'loan' || rule === 'sell_loan') {
    const terms = loanTermsIn(artwork, channel, userId);
    if (is_loaned || is_rented) {
      entries.push({ id: ID.END_BORROW, params: null });
    } else if (terms) {
      entries.push({ id: ID.BORROW, params: { ...terms, periodType: terms.periodType || 'M' } });
    }
  }
  if ((rule === 'sell' || rule === 'sell_loan') && !inquires && isBuyEnabled(artwork)) {
    entries.push(purchase(artwork, channel));
  }
  const isHeld = is_accepted || is_loaned || is_rented;
  if (isFree(artwork) && !userOwnsAnEdition(artwork, userId) && !isHeld) entries.push(freeEntry(artwork));
  if (inquires) entries.push({ id: ID.INQUIRE, params: null });
  return entries;
}

/**
 * The actions that the signed-in person is offered for a work, in order. `channel` is where they see the
 * work, `share` the private link through which they came. An id may come twice; the first entry of it counts.
 */
export function getArtworkActions(
  artwork: Artwork | undefined,
  channel?: Channel,
  userId?: number,
  share?: TransferParams,
): ArtworkActionEntry[] {
  if (!artwork || isOwner(artwork, userId)) return [];
  const entries = heldStates(artwork);
  if (share?.actionId === 'share') {
    if (entries.length) return entries.slice(0, 1);
    if (!Array.isArray(share.actionParameters)) return entries;
    entries.push(...share.actionParameters.flatMap((preset) => fromPreset(preset, artwork, share)));
  }
  if (channel) return [...entries, ...inChannel(artwork, channel, userId)];
  return share ? entries : [...entries, ...withoutChannel(artwork, userId)];
}
