/** Values of the transfer form, their validation, and the request made from them. */
import type { Edition } from '@/models/artwork';
import { TRANSFER_ACTIONS as ID, type TransferAction } from '@/models/transfer';
import { isEmail } from '@/models/validators';
import { translate } from '@/strings/translate';

import { DOWNLOAD_TRANSFER_ACTION } from './transfer-actions';

/** Shown in the password field until a password is typed. */
export const NO_PASSWORD = '******';

const MAX_PRICE = 100_000;
const MAX_PERIOD = 36;

/** Values hidden by a switch or another action are kept, but ignored. */
export interface TransferForm {
  /** Of `TRANSFER_ACTIONS`. */
  action?: string;
  price: string;
  currency: string;
  period: string;
  /** Of `periods`. */
  periodType: string;
  isSpecificEdition: boolean;
  /** As the service sent it: a number or a string. */
  editionId?: string | number;
  isPassword: boolean;
  password: string;
  isDownload: boolean;
  resolution?: string;
  isEditionInformation: boolean;
  edition: string;
  editionOf: string;
  editionAP: string;
  email: string;
  description: string;
}

type Field = keyof TransferForm;

interface FormState {
  values: TransferForm;
  changed: Field[];
}

/** Leaving only asks for a confirmation if one of these was edited; the other fields mean nothing without them. */
const WORTH_KEEPING: Field[] = [
  'action',
  'price',
  'currency',
  'period',
  'periodType',
  'isPassword',
  'isDownload',
  'isEditionInformation',
  'email',
  'description',
];

export const hasChanges = ({ changed }: FormState) => changed.some((field) => WORTH_KEEPING.includes(field));

/** Which parts of the form an action uses. */
export function partsOf(action: string | undefined, isArtwork: boolean) {
  const isOneOf = (...ids: string[]) => isArtwork && action !== undefined && ids.includes(action);
  return {
    price: isOneOf(ID.LOAN, ID.PURCHASE),
    period: isOneOf(ID.LOAN_NO_FEE, ID.LOAN),
    specificEdition: isOneOf(ID.OWNERSHIP, ID.PURCHASE),
    editionInformation: isOneOf(ID.PRIVATE, ID.LOAN_NO_FEE, ID.LOAN),
    download: isArtwork,
  };
}

/** Checks edited values only: a stored price outside the limits may stay. */
export function findFaults({ values, changed }: FormState) {
  const { maxPrice, minAllowed } = translate('editArtwork');
  const { maximumPeriod, minimumPriod } = translate('transfer');
  const judge = (field: 'price' | 'period', max: number, tooMuch: string, tooLittle: string) => {
    const number = Number(values[field]);
    if (!changed.includes(field)) return undefined;
    return number > max ? tooMuch : number < 1 ? tooLittle : undefined;
  };
  return {
    price: judge('price', MAX_PRICE, maxPrice, minAllowed),
    period: judge('period', MAX_PERIOD, maximumPeriod, minimumPriod),
  };
}

const isRecipient = (email: string) => isEmail(email) && email !== translate('transfer').emailPlaceholder;

export function canSend(form: FormState, isArtwork: boolean): boolean {
  const { values } = form;
  const parts = partsOf(values.action, isArtwork);
  const faults = findFaults(form);
  return (
    values.action !== undefined &&
    isRecipient(values.email) &&
    !(values.isPassword && (!values.password || values.password === NO_PASSWORD)) &&
    !(parts.download && values.isDownload && !values.resolution) &&
    !(parts.price && faults.price) &&
    !(parts.period && faults.period) &&
    !(parts.specificEdition && values.isSpecificEdition && !values.editionId) &&
    !(parts.editionInformation && values.isEditionInformation && !(values.edition && values.editionOf))
  );
}

/** The chosen action with its terms and, if a work may be downloaded, the download action. */
export function buildActions(
  chosen: TransferAction,
  values: TransferForm,
  isArtwork: boolean,
  editions: Edition[],
): TransferAction[] {
  const parts = partsOf(chosen.id, isArtwork);
  const edition = editions.find(({ id }) => id === values.editionId);
  const parameters = {
    ...(parts.period && { periodInMonths: values.period, periodType: values.periodType }),
    ...(parts.price && { price: values.price, currency: values.currency }),
    ...(parts.specificEdition &&
      values.isSpecificEdition &&
      edition && { specificEdition: edition.edition_number }),
    ...(parts.editionInformation &&
      values.isEditionInformation && {
        edition: values.edition,
        editionOf: values.editionOf,
        editionAP: values.editionAP || undefined,
      }),
  };
  const download = {
    ...DOWNLOAD_TRANSFER_ACTION,
    parameters: { downloadResolution: values.resolution },
  };
  return [{ ...chosen, parameters }, ...(parts.download && values.isDownload ? [download] : [])];
}
