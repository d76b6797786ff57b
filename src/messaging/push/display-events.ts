import { getDevicesAndGroupsByUser } from '@/api/displays';
import type { DisplayEventData, PushMessage } from '@/models/push-message';
import { setDevices } from '@/store/remote';
import { store } from '@/store/store';

/**
 * Keeps the store up with what happens to the person's displays. So far that is the list of them; what a
 * remote shows of its display follows with the remotes.
 */
export async function remoteNotificationHandler({ Command, Data = '{}' }: PushMessage): Promise<void> {
  const { userId } = JSON.parse(Data) as DisplayEventData;
  if (Command !== 'updateList' || userId !== store.getState().userData.id) return;
  const list = await getDevicesAndGroupsByUser();
  if (list) store.dispatch(setDevices(list.devices));
}
