/**
 * Charges of which nobody knows for certain that they went through. They outlive the app: whoever closes it while a charge
 * runs, and orders again after the next start, must not pay twice.
 */
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';
import { toCents } from '@/view-models/amount-due';

/** What a charge changes: compared with a later moment, it tells whether the charge went through. */
export interface Standing {
  isHeld: boolean;
  balance: number;
}

export interface OpenCharge {
  buyer?: number;
  price: number;
  before: Standing;
  /** When it was sent, or found lost. */
  since: number;
  /** Answered, if only with a failure: the service is done with it. */
  isAnswered: boolean;
}

const KEY = 'openCharges';
/** Whoever orders again a day later has long seen in the vault how the first order ended. */
const KEPT = 24 * 60 * 60 * 1000;

let charges: Record<string, OpenCharge> | undefined;

/** One that lacks something would never be found settled, and hold the order up. */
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
  // A device that stores nothing still knows them until the app is closed.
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

/** Something else has moved the buyer's credits: that must neither pass for an open charge nor hide one. */
export async function creditsMoved(buyer: number | undefined, amount: number) {
  for (const [order, charge] of Object.entries(await read())) {
    if (charge.buyer !== buyer) continue;
    const balance = toCents(charge.before.balance + amount);
    await keepOpenCharge(order, { ...charge, before: { ...charge.before, balance } });
  }
}
