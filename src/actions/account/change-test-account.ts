import { updateTestAccount } from '@/api/own-content';
import { says } from '@/api/reply';

import { refreshUser } from './refresh-user';

/**
 * Marks the user's account as a test account, or removes the mark. Returns the service's message; undefined if it
 * failed.
 */
export async function changeTestAccount(isTestAccount: boolean): Promise<string | undefined> {
  const reply = await updateTestAccount(isTestAccount ? 1 : 0);
  if (!says(reply, 'successfully')) return undefined;
  void refreshUser();
  return reply?.message?.text;
}
