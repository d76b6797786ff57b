/** Actions that owners can send, by what they own and where they store it. The service requires each entry in full. */
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { TRANSFER_ACTIONS as ID, type TransferAction } from '@/models/transfer';

/**
 * Works can be sent from these two places; getTransferActions answers undefined for them anywhere
 * else.
 */
const { MY_AREA_PORTFOLIO, MY_AREA_VAULT } = APP_CONTEXTS.MY_AREA;

/** Texts that the help sheet repeats. */
export const EXPLANATIONS = {
  loanNoFee:
    'Privately loan your artwork (No transaction fee for the recipient). You can also define loan time period and additional meta-data as appears on the Transfer Artwork form.',
  loan: 'Privately loan your artwork. You can define a transaction fee that will be paid by the recipient in order to access the loan. You can also define loan time period and additional meta-data as appears on the Transfer Artwork form.',
  preview:
    'Privately share a link to your artwork preview. The recipient can only access a web page link with a watermarked version of the artwork.',
};

/**
 * Spread first into the entries below, so that what an entry states itself wins, such as
 * `selected` in SHARE. The spread is shallow: entries without their own `parameters` share this
 * one object, so it must not be written to.
 */
const MAIN = { selected: false, parameters: {}, shouldShow: true, isPrimary: true };

/**
 * The one base entry that starts out selected; the channel variants made from it inherit that.
 */
const SHARE: TransferAction = {
  ...MAIN,
  id: ID.PRIVATE,
  view: 'Private Share',
  name: 'share',
  addName: 'Accept',
  removeName: 'Discard',
  selected: true,
  explanation: 'Privately share your artwork. Revoke at any time.',
};

/**
 * These parameters are defaults of the entry. buildActions replaces the whole object with the
 * values of the form, so a period of 3 is not sent unless the form holds it.
 */
const LOAN_NO_FEE: TransferAction = {
  ...MAIN,
  id: ID.LOAN_NO_FEE,
  view: 'Loan (no fee)',
  name: 'loan',
  addName: 'Loan (no fee)',
  removeName: 'End Loan',
  parameters: { periodInMonths: 3, periodType: 'M' },
  explanation: EXPLANATIONS.loanNoFee,
};

/**
 * Differs from the free loan in its terms by the price, which partsOf also asks of the form for
 * this id.
 */
const LOAN: TransferAction = {
  ...MAIN,
  id: ID.LOAN,
  view: 'Loan',
  name: 'rent',
  addName: 'Borrow',
  removeName: 'End Borrow',
  parameters: { periodInMonths: 3, periodType: 'M', price: 0 },
  explanation: EXPLANATIONS.loan,
};

/**
 * Offered, like PURCHASE, when the work can be sold: see `canSell` below.
 */
const OWNERSHIP: TransferAction = {
  ...MAIN,
  id: ID.OWNERSHIP,
  view: 'Transfer Ownership',
  name: 'transferOwnership',
  addName: 'Accept',
  removeName: 'Accepted',
  explanation: 'Transfer full ownership of a specific edition. Non-revocable.',
};

const PURCHASE: TransferAction = {
  ...MAIN,
  id: ID.PURCHASE,
  view: 'Send Private Purchase Link',
  name: 'buy',
  addName: 'Buy',
  removeName: 'Purchased',
  explanation: 'Allow a specific recipient to purchase an artwork edition.',
};

/**
 * Withheld from a user who is a consignee of the work.
 */
const CONSIGN: TransferAction = {
  ...MAIN,
  id: ID.CONSIGN,
  view: 'Consign Artwork (Recipient May Sell & Loan Your Work)',
  name: 'consign',
  addName: 'Accept Consign',
  removeName: 'Remove Consign',
  removeIcon: 'modules/core/img/remove.svg',
  addIcon: 'modules/core/img/remove.svg',
  addedClass: 'btn-warning',
  disabled: false,
  explanation: "Allow another entity to sell and loan this artwork's editions on your behalf (i.e. Gallery).",
};

const PREVIEW: TransferAction = {
  ...MAIN,
  id: ID.PREVIEW,
  view: 'Send Preview',
  name: 'sendPreview',
  addName: 'Show Preview',
  removeName: 'Show Preview',
  disabled: false,
  explanation: EXPLANATIONS.preview,
};

/**
 * The order here is the order of the offer, since filtering keeps it.
 */
const PORTFOLIO = [SHARE, LOAN_NO_FEE, LOAN, OWNERSHIP, PURCHASE, CONSIGN, PREVIEW];
/**
 * Offered whole, whatever the sale type, the free editions or the consignee flag.
 */
const VAULT = [SHARE, LOAN_NO_FEE, LOAN, PREVIEW];

/**
 * Keeps the id of SHARE, so the form and its notes treat a shared channel as the same action with
 * other texts.
 */
const shareChannel = (texts: Pick<TransferAction, 'view' | 'addName' | 'removeName' | 'explanation'>) => ({
  ...SHARE,
  ...texts,
  onCoverOnly: true,
  display: false,
});
/**
 * Just the explanation changes; the id, names and view stay those of PREVIEW.
 */
const previewChannel = (explanation: string) => ({ ...PREVIEW, explanation, onCoverOnly: true });

const ARTCAST: TransferAction[] = [
  shareChannel({
    view: 'Private Subscribe',
    addName: 'Subscribe To Devozor',
    removeName: 'Unsubscribe',
    explanation: 'Privately share your channel and allow subscription.',
  }),
  previewChannel('Privately share a link to your channel preview (without subscription option).'),
];

const CATALOG: TransferAction[] = [
  shareChannel({
    view: 'Private Share',
    addName: 'Add Catalog',
    removeName: 'Remove',
    explanation: 'Privately share your catalog and allow add it to their personal area.',
  }),
  previewChannel(
    'Privately share a link to your catalog preview, without ability to add to their personal area option.',
  ),
];

/** Added to another action of a work; can't be chosen alone. */
export const DOWNLOAD_TRANSFER_ACTION: TransferAction = {
  id: ID.DOWNLOAD,
  name: 'download',
  addName: 'Download',
  removeName: 'Download',
  removeIcon: 'modules/core/img/download.svg',
  addIcon: 'modules/core/img/download.svg',
  view: 'Download',
  selected: false,
  parameters: { downloadResolution: null },
  shouldShow: false,
  isPrimary: false,
};

/** `freeEditions`: those that nobody owns yet. */
export function getTransferActions(
  isArtwork: boolean,
  context: string | undefined,
  saleType: Artwork['sale_type'],
  isArtcast: boolean,
  freeEditions: readonly unknown[],
  isConsignee = false,
): TransferAction[] | undefined {
  // Channels are settled first, because neither the context nor the sale type matters for them.
  // The shared list itself is returned, as it is for the vault, so callers must not change it.
  if (!isArtwork) return isArtcast ? ARTCAST : CATALOG;
  if (context === MY_AREA_VAULT) return VAULT;
  // Undefined rather than an empty list, so callers have to handle a place that offers nothing.
  if (context !== MY_AREA_PORTFOLIO) return undefined;
  // For example, an 'SRB' work with one free edition keeps all seven portfolio actions, while one
  // with no free edition loses OWNERSHIP and PURCHASE and keeps five.
  const canSell = saleType === 'SRB' && freeEditions.length > 0;
  return PORTFOLIO.filter(({ id }) => {
    if (id === ID.OWNERSHIP || id === ID.PURCHASE) return canSell;
    // Reached by the ids that don't depend on a sale: everything passes except CONSIGN for a
    // consignee.
    return id !== ID.CONSIGN || !isConsignee;
  });
}
