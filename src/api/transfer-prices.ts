/*
 * Turns the JSON terms of loans and purchases into the texts shown with them, and passes other
 * actions through with no text added. Codes for currency and period are looked up in shared
 * tables. A code that isn't found, a missing price or broken JSON throws, and as nothing here
 * catches that, one such action fails the whole list.
 */
import { currencyTypes, periods } from '@/models/artwork-codes';
import { TRANSFER_ACTIONS, type TransferParameters, type TransferPresetAction } from '@/models/transfer';

const { LOAN_NO_FEE, LOAN, PURCHASE } = TRANSFER_ACTIONS;

function find<Row extends { id: string }>(table: readonly Row[], id: unknown): Row {
  const row = table.find((entry) => entry.id === id);
  if (!row) throw new Error(`No such code: ${id}`);
  return row;
}

/** Rounded to cents, since multiplied prices can have more digits. */
function toPriceText(price: number, currency: unknown): string {
  // `Number(undefined)` is NaN, so this is where a loan or purchase without a price stops.
  if (Number.isNaN(price)) throw new Error('The price is missing');
  return `${find(currencyTypes, currency).currencySymbol}${Math.round(price * 100) / 100}`;
}

function textsFor({ id, parameters }: TransferPresetAction): Partial<TransferPresetAction> {
  // Returns before parsing, so the parameters of other actions may be anything.
  if (id !== LOAN_NO_FEE && id !== LOAN && id !== PURCHASE) return {};

  const { price, currency, periodInMonths, periodType } = JSON.parse(parameters) as TransferParameters;
  const fee = Number(price);
  // A purchase has no period, so it must return before the period is looked up.
  if (id === PURCHASE) return { price: toPriceText(fee, currency) };

  const { additionalText, shortText } = find(periods, periodType);
  // A missing, zero or unreadable count becomes one period. With a fee of 5 and a count of 2, the
  // total is 10.
  const count = Number(periodInMonths) || 1;
  const timeLimit = ` / ${count} ${shortText}`;
  if (id === LOAN_NO_FEE) return { timeLimit };
  return {
    price: toPriceText(fee * count, currency),
    additionalPrice: `${count} ${additionalText} x ${toPriceText(fee, currency)} / ${shortText}`,
    timeLimit,
  };
}

/** Adds what an action costs and how long it lasts, in words. Throws when its terms can't be read. */
export const addPriceTexts = (actions: TransferPresetAction[]): TransferPresetAction[] =>
  actions.map((action) => ({ ...action, ...textsFor(action) }));
