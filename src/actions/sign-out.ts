import { signOut } from '@/api/account';
import { waitBriefly } from '@/api/wait-briefly';
import { attempt, endSession } from '@/api/end-session';
import { PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { unregisterRemoteForUser } from '@/messaging/push/registration';
import { removeItem } from '@/platform/storage';
import { DEFAULT_ACCENT_COLOR } from '@/theme/colors';

/** The person leaves: their session ends on this device, whose push messages and colour were theirs, too. */
export async function logout(accentColor: string, changeAccentColor: (color: string) => void): Promise<void> {
  void attempt(unregisterRemoteForUser);
  void attempt(() => removeItem(PENDING_LINK));
  await endSession();
  const serviceKnows = waitBriefly(attempt(signOut));
  if (accentColor !== DEFAULT_ACCENT_COLOR) await attempt(() => changeAccentColor(DEFAULT_ACCENT_COLOR));
  // Last, since the next person may sign in meanwhile.
  await serviceKnows;
}
