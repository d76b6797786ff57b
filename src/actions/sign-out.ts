import { signOut } from '@/api/account';
import { attempt, endSession } from '@/api/end-session';
import { PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { unregisterRemoteForUser } from '@/messaging/push/registration';
import { removeItem } from '@/platform/storage';
import { DEFAULT_ACCENT_COLOR } from '@/theme/colors';

/** The service is only told of it: one that doesn't answer must not keep the person waiting. */
const SERVICE_PATIENCE = 3000;

const patienceEnds = () => new Promise((resolve) => setTimeout(resolve, SERVICE_PATIENCE));

/** The person leaves: their session ends on this device, whose push messages and colour were theirs, too. */
export async function logout(accentColor: string, changeAccentColor: (color: string) => void): Promise<void> {
  void attempt(unregisterRemoteForUser);
  void attempt(() => removeItem(PENDING_LINK));
  await endSession();
  const serviceKnows = Promise.race([attempt(signOut), patienceEnds()]);
  if (accentColor !== DEFAULT_ACCENT_COLOR) await attempt(() => changeAccentColor(DEFAULT_ACCENT_COLOR));
  // Last, since the next person may sign in meanwhile.
  await serviceKnows;
}
