import { signOut } from '@/api/account';
import { attempt, endSession } from '@/api/end-session';
import { PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { unregisterRemoteForUser } from '@/messaging/push/registration';
import { forgetLaunchLink } from '@/platform/links';
import { removeItem } from '@/platform/storage';
import { waitBriefly } from '@/platform/wait-briefly';
import { DEFAULT_ACCENT_COLOR } from '@/theme/colors';

/** Ends the session on this device, with its push registration and accent colour. */
export async function logout(accentColor: string, changeAccentColor: (color: string) => void): Promise<void> {
  void attempt(unregisterRemoteForUser);
  void attempt(() => removeItem(PENDING_LINK));
  // A private link in the browser's address would open for the next person.
  void attempt(forgetLaunchLink);
  await endSession();
  const serviceKnows = waitBriefly(attempt(signOut));
  if (accentColor !== DEFAULT_ACCENT_COLOR) await attempt(() => changeAccentColor(DEFAULT_ACCENT_COLOR));
  // Waits for the service last, since the next user may already be signing in.
  await serviceKnows;
}
