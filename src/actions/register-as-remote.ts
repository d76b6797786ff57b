import { registerRemoteForUser } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { getItem } from '@/platform/storage';
import { setKeepAliveInterval } from '@/store/remote';
import { store } from '@/store/store';

/**
 * Tells an older player that this phone is its remote: it forgets those that it hears nothing of. Gives the seconds
 * after which to tell it again.
 */
export async function registerAsRemote(id: DisplayDevice['id']) {
  const token = await getItem('pushyToken').catch(() => null);
  const reply = await registerRemoteForUser(token, id);
  const seconds = reply?.data?.RemoteKeepAliveIntervalInSeconds;
  if (seconds && store.getState().remote.current.id === id) store.dispatch(setKeepAliveInterval(seconds));
  return seconds;
}
