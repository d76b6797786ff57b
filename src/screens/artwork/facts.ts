/** The texts about a work on its page. */
import type { Artwork } from '@/models/artwork';
import { translate } from '@/strings/translate';
import { type formatArtwork, getEditionsText } from '@/view-models/artwork';
import { withThousands } from '@/view-models/price';

import { isShared, type OpenedArtwork } from './opened-artwork';

type View = ReturnType<typeof formatArtwork>;

/** "1920x1080 30 fps", or what is known of it. */
export function getSizeText({ file_metadata: { width, height, video_fps } }: Pick<Artwork, 'file_metadata'>) {
  return [width && `${width}x${height}`, video_fps && `${video_fps} fps`].filter(Boolean).join(' ');
}

const linkActions = ({ transferParams }: OpenedArtwork) => {
  const actions = transferParams?.actionParameters;
  return Array.isArray(actions) ? actions : [];
};

/** A private link has its own price. `hide_price` doesn't apply to the uploader. */
export function getPriceText({ price }: View, artwork: Artwork, opened: OpenedArtwork, userId?: number) {
  const isHiddenByOwner = artwork.hide_price && artwork.uploader.user_id !== userId;
  if (!price || isHiddenByOwner || opened.isPriceHidden) return undefined;
  // Beside the time limit of a free loan, the price of the work would read as the loan's.
  if (isShared(opened) && linkActions(opened).some(({ name }) => name === 'loan')) return undefined;
  const ofLink = linkActions(opened).find(({ name }) => name === 'buy' || name === 'rent')?.price;
  return withThousands((isShared(opened) && ofLink) || price);
}

/** "$25mo" or, over a private link, the duration of its offer: " / 2 mo". */
export function getLoanText({ moneySign }: View, { loan_price }: Artwork, opened: OpenedArtwork) {
  if (isShared(opened)) {
    const [offer] = linkActions(opened);
    // No price stands above that of a free loan.
    return offer?.name === 'loan' ? offer.timeLimit?.replace(' / ', '') : offer?.timeLimit;
  }
  const rule = opened.channel?.commercial_rule;
  const isLent = rule === 'loan' || rule === 'sell_loan';
  return loan_price && isLent && !opened.isPriceHidden
    ? `${moneySign}${loan_price}${translate('artworkPage').monthShort}`
    : undefined;
}

/** Editions are the user's own only in their vault. */
export const getEditionsLine = ({ total_copies, editions }: Artwork, from?: string) =>
  getEditionsText(
    { total_copies, editions: editions ?? [] },
    from === translate('userAboutPage').myVault,
    true,
  );
