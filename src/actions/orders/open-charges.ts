/**
 * Charges whose result is unknown. They are stored on the device, so that nobody pays twice who closes the app during
 * a charge and orders again later.
 */
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';
import { toCents } from '@/view-models/amount-due';

/** What a charge changes: comparing it with a later state tells whether the charge succeeded. */
export interface Standing {
  isHeld: boolean;
  balance: number;
}

export interface OpenCharge {
  buyer?: number;
  price: number;
  before: Standing;
  /** When the charge was sent, or its response was found to be lost. */
  since: number;
  /** The service has refused the charge: it is no longer running. */
  isAnswered: boolean;
}

const KEY = 'openCharges';
/** In milliseconds. After a day, the buyer has seen in the vault whether the first order succeeded. */
const KEPT = 24 * 60 * 60 * 1000;

let charges: Record<string, OpenCharge> | undefined;

/** An incomplete entry could never be settled and would block the order. */
const isWhole = ({ price, before, since, isAnswered }: Partial<OpenCharge>) =>
  [price, since, before?.balance].every(Number.isFinite) &&
  [isAnswered, before?.isHeld].every((answer) => typeof answer === 'boolean');

async function read() {
  if (!charges) {
    const stored = (await getFromAsyncStorage<Record<string, Partial<OpenCharge> | null>>(KEY)) ?? {};
    const whole = Object.entries(stored).filter(([, charge]) => charge && isWhole(charge));
    charges ??= Object.fromEntries(whole) as Record<string, OpenCharge>;
  }
  return charges;
}

async function write(changed: NonNullable<typeof charges>) {
  charges = changed;
  // If storing fails, the charges are kept in memory until the app closes.
  await saveToAsyncStorage(KEY, changed).catch(() => undefined);
}

export async function findOpenCharge(order: string): Promise<OpenCharge | undefined> {
  const charge = (await read())[order];
  return charge && Date.now() - charge.since < KEPT ? charge : undefined;
}

export async function keepOpenCharge(order: string, charge: OpenCharge) {
  await write({ ...(await read()), [order]: charge });
}

export async function forgetOpenCharge(order: string) {
  const { [order]: _, ...others } = await read();
  await write(others);
}

/**
 * Adjusts open charges for another change of the balance, which could otherwise look like a successful charge or hide
 * one.
 */
export async function creditsMoved(buyer: number | undefined, amount: number) {
  for (const [order, charge] of Object.entries(await read())) {
    if (charge.buyer !== buyer) continue;
    const balance = toCents(charge.before.balance + amount);
    await keepOpenCharge(order, { ...charge, before: { ...charge.before, balance } });
  }
}
