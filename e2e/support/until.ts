import { setTimeout } from 'node:timers/promises';

const LIMIT_MS = 30_000;
const PAUSE_MS = 50;

/** Polls a condition that no element of the page shows. */
export async function until(what: string, holds: () => Promise<boolean>) {
  const deadline = Date.now() + LIMIT_MS;
  while (!(await holds())) {
    if (Date.now() > deadline) throw new Error(`Waited in vain: ${what}`);
    await setTimeout(PAUSE_MS);
  }
}
