import { orderInTurn } from '@/actions/timing/in-turn';
import { sendCommandToDevice, type CommandData } from '@/api/tv-commands';
import type { RemoteCommand } from '@/models/remote-commands';
import { showShortToast } from '@/platform/short-toast';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/** Relative steps: their order doesn't matter, so they don't wait for earlier commands. */
const STEPS: RemoteCommand[] = ['PlayerNextAW', 'PlayerPrevAW'];

/** Sends a command to the steered TV. The result arrives by push message; a refusal shows a toast. */
export async function sendTvCommand(command: RemoteCommand, data?: CommandData): Promise<void> {
  const { id } = store.getState().remote.current;
  if (id === undefined) return;
  const send = () => sendCommandToDevice(id, command, data);
  if (await (STEPS.includes(command) ? send() : orderInTurn(id, send))) return;
  showShortToast(translate('alerts').oopsSomethingWrong);
}
