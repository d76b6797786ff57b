import { registerRemoteForUser } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { getItem } from '@/platform/storage';
import { setKeepAliveInterval } from '@/store/remote';
import { store } from '@/store/store';

/**
 * Registers this phone as an older player's remote. The player drops remotes that don't renew this in time. Returns
 * the interval in seconds.
 */
export async function registerAsRemote(id: DisplayDevice['id']) {
  const token = await getItem('pushyToken').catch(() => null);
  const reply = await registerRemoteForUser(token, id);
  const seconds = reply?.data?.RemoteKeepAliveIntervalInSeconds;
  if (seconds && store.getState().remote.current.id === id) store.dispatch(setKeepAliveInterval(seconds));
  return seconds;
}
