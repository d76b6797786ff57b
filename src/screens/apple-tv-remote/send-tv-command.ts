import { sendCommandToDevice, type CommandData } from '@/api/tv-commands';
import type { RemoteCommand } from '@/models/remote-commands';
import { showShortToast } from '@/platform/short-toast';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/** To the steered TV. What it makes of it comes by push message; a refusal is told at once. */
export async function sendTvCommand(command: RemoteCommand, data?: CommandData): Promise<void> {
  const { id } = store.getState().remote.current;
  if (id === undefined || (await sendCommandToDevice(id, command, data))) return;
  showShortToast(translate('alerts').oopsSomethingWrong);
}
