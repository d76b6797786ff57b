import { currencyTypes, periods } from '@/models/artwork-codes';
import type { TransferParameters, TransferPresetAction } from '@/models/transfer';

const LOAN_NO_FEE = '2';
const LOAN = '3';
const PURCHASE = '6';

function find<Row extends { id: string }>(table: readonly Row[], id: unknown): Row {
  const row = table.find((entry) => entry.id === id);
  if (!row) throw new Error(`No such code: ${id}`);
  return row;
}

/** The fee of all periods, free of the digits that a product of fractions brings along. */
const round = (price: number) => String(Math.round(price * 100) / 100);

/**
 * Adds what an action costs and how long it lasts, in words. A link offers one loan or one purchase at most.
 * Throws when the link's terms can't be read.
 */
export function addPriceTexts(actions: TransferPresetAction[]): TransferPresetAction[] {
  const [freeLoan, loan, purchase] = [LOAN_NO_FEE, LOAN, PURCHASE].map((id) =>
    actions.find((action) => action.id === id),
  );
  const source = freeLoan ?? purchase ?? loan;
  if (!source) return actions;

  const { price, currency, periodInMonths, periodType } = JSON.parse(source.parameters) as TransferParameters;
  const texts = new Map<TransferPresetAction, Partial<TransferPresetAction>>();

  const priced = loan ?? purchase;
  if (priced) {
    const { currencySymbol } = find(currencyTypes, currency);
    const total = currencySymbol + round(Number(price) * (Number(periodInMonths) || 1));
    texts.set(priced, { price: total });
    if (loan) {
      const { additionalText, shortText } = find(periods, periodType);
      const additionalPrice = `${periodInMonths} ${additionalText} x ${currencySymbol}${price} / ${shortText}`;
      texts.set(loan, { price: total, additionalPrice });
    }
  }
  const timed = loan ?? freeLoan;
  if (timed) {
    const timeLimit = ` / ${periodInMonths} ${find(periods, periodType).shortText}`;
    texts.set(timed, { ...texts.get(timed), timeLimit });
  }
  return actions.map((action) => ({ ...action, ...texts.get(action) }));
}
