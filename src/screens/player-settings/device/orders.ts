/*
 * Acts on the player or group that is current in the store's remote slice. Both functions read it
 * at the moment of the call, so callers pass no ids.
 */
import { unpairDisplay } from '@/actions/displays/unpair-display';
import { isAccepted } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import { getPlayerAddress } from '@/models/display-groups';
import { showShortToast } from '@/platform/short-toast';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/** Sends a command to the steered player, or to all players of the steered group. */
export async function orderPlayers(send: (ids: number | number[]) => Promise<ApiResponse | undefined>) {
  const { current, devices } = store.getState().remote;
  const address = getPlayerAddress(devices, current);
  // With no address, send isn't called at all; a reply that isn't accepted ends in the same toast.
  if (address === undefined || !isAccepted(await send(address))) {
    showShortToast(translate('alerts').oopsSomethingWrong);
  }
}

export async function unpairPlayer() {
  const { id } = store.getState().remote.current;
  // An id that isn't a number ends here silently.
  if (typeof id === 'number') await unpairDisplay(id, 'MyDisplays');
}
