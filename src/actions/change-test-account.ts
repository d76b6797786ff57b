import { updateTestAccount } from '@/api/own-content';
import { says } from '@/api/reply';

import { refreshUser } from './refresh-user';

/**
 * Marks the signed-in person's account as one of our own testers', or no longer. Gives what the service says of
 * it; nothing when it didn't do it.
 */
export async function changeTestAccount(isTestAccount: boolean): Promise<string | undefined> {
  const reply = await updateTestAccount(isTestAccount ? 1 : 0);
  if (!says(reply, 'successfully')) return undefined;
  void refreshUser();
  return reply?.message?.text;
}
