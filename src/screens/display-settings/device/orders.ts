/*
 * Sends orders to whatever the remote is steering, and answers a failed one with the same short
 * toast. The target is read from the store at the time of the call.
 */
import { unpairDisplay } from '@/actions/unpair-display';
import { isAccepted } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import { getPlayerAddress } from '@/models/display-groups';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

const tellRefusal = () => showShortToast(translate('alerts').oopsSomethingWrong);

/** For the steered player, or all of the steered group. */
export async function orderPlayers(send: (ids: number | number[]) => Promise<ApiResponse | undefined>) {
  const { current, devices } = store.getState().remote;
  const address = getPlayerAddress(devices, current);
  // Without an address the check stops before anything is sent, and the refusal is still told.
  if (address === undefined || !isAccepted(await send(address))) tellRefusal();
}

export async function unpairPlayer() {
  const { id } = store.getState().remote.current;
  // Without a numeric id there is nothing to unpair, and no message is shown.
  if (typeof id !== 'number') return;
  if (await unpairDisplay(id)) NavigationService.navigate('MyDisplays');
  else tellRefusal();
}
