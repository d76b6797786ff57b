import { randomUUID } from 'node:crypto';

import type { Account } from './members';
import type { World } from './world';

// A token names its member, so that sessions outlive a restart of the service.
export const createToken = ({ user }: Account) => `orvo-${user.id}-${randomUUID()}`;

export function accountOfToken({ accounts, endedSessions }: World, token: string | undefined) {
  const id = /^orvo-(\d+)-/.exec(token ?? '')?.[1];
  return id && token && !endedSessions.has(token) ? accounts.get(Number(id)) : undefined;
}

export const accountOfEmail = ({ accounts }: World, email: string | undefined) =>
  [...accounts.values()].find(({ user }) => user.email.toLowerCase() === email?.trim().toLowerCase());
