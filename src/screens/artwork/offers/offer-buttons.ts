/** The labels of the offers' buttons, in display order. */
import type { Artwork } from '@/models/artwork';
import { currencyTypes, periods } from '@/models/artwork-codes';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';
import { amountDue } from '@/view-models/amount-due';
import { formatArtwork } from '@/view-models/artwork';
import type { ArtworkActionEntry, ArtworkActionId } from '@/view-models/artwork-actions';
import { withThousands } from '@/view-models/price';

export interface OfferButton {
  id: ArtworkActionId;
  title: string;
  subtitle?: string;
}

interface Setting {
  artwork: Artwork;
  channel?: Channel;
  /** Opened over a private link, which has its own prices. */
  isShared: boolean;
  isPriceHidden?: boolean;
}

/** The entry's terms and links, if it has any. */
export const paramsOf = (entry?: ArtworkActionEntry): Record<string, unknown> =>
  entry?.params && typeof entry.params === 'object' ? entry.params : {};

const textIn = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** "3 month x $100 / mo"; with an unknown period or currency, only the price. */
function loanTerms({ periodInMonths, periodType, currency, price }: Record<string, unknown>) {
  const period = periods.find(({ id }) => id === periodType);
  const money = currencyTypes.find(({ id }) => id === currency);
  if (!period || !money) return textIn(price);
  const { additionalText, shortText } = period;
  return `${textIn(periodInMonths ?? 1)} ${additionalText} x ${money.currencySymbol}${textIn(price)} / ${shortText}`;
}

export function getOfferButtons(offers: ArtworkActionEntry[], setting: Setting): OfferButton[] {
  const { artwork, channel, isShared, isPriceHidden } = setting;
  const texts = translate('artworkPage');
  const find = (id: ArtworkActionId) => offers.find((entry) => entry.id === id);
  const linkPrice = isShared
    ? textIn(paramsOf(offers.find(({ id }) => id === 'buy' || id === 'rent')).price)
    : '';
  const edition = textIn(
    offers.map(paramsOf).find(({ specificEdition }) => specificEdition)?.specificEdition,
  );
  const copies = Number(artwork.total_copies) || 0;
  const { price, moneySign } = formatArtwork(artwork);
  const ownPrice = price && !artwork.hide_price && !isPriceHidden ? withThousands(price) : '';
  const words = (...parts: string[]) => parts.filter(Boolean).join(' ');

  const buttons: Partial<Record<ArtworkActionId, () => Omit<OfferButton, 'id'>>> = {
    accept: () => ({ title: texts.accept }),
    add: () => ({ title: texts.add }),
    discard: () => ({ title: texts.discard }),
    loan: () => ({ title: texts.loan }),
    endLoan: () => ({ title: texts.endLoan }),
    rent: () => ({
      title: words(textIn(paramsOf(find('rent')).price), texts.rent),
      // A space keeps the line's height.
      subtitle: textIn(paramsOf(find('rent')).additionalPrice) || ' ',
    }),
    buy: () => ({
      title: words(texts.buy, linkPrice || ownPrice),
      subtitle: copies ? `${texts.edition}${words(edition, texts.of)} ${copies}` : undefined,
    }),
    consign: () => ({ title: texts.consign }),
    removeConsign: () => ({ title: texts.removeConsign }),
    borrow: () => {
      if (isPriceHidden) return { title: texts.borrow, subtitle: undefined };
      const terms = paramsOf(find('borrow'));
      const due = amountDue({ artwork, actionType: 'rent', actionParameters: JSON.stringify(terms) });
      return { title: words(texts.borrow, withThousands(`${moneySign}${due}`)), subtitle: loanTerms(terms) };
    },
    endBorrow: () => ({ title: texts.endBorrow }),
    transferOwnership: () => ({
      title: texts.accept,
      subtitle: edition ? `${texts.acceptEdition} #${edition} / ${copies}` : undefined,
    }),
    inquire: () => ({ title: texts.inquire }),
    download: () => ({ title: texts.download }),
  };
  const isShown = (id: ArtworkActionId) =>
    find(id) && !(id === 'borrow' && isIOS && !isShared) && !(id === 'inquire' && channel?.type === 'AC');
  return (Object.keys(buttons) as ArtworkActionId[]).filter(isShown).map((id) => ({ id, ...buttons[id]!() }));
}
