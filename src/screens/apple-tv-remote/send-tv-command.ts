import { orderInTurn } from '@/actions/in-turn';
import { sendCommandToDevice, type CommandData } from '@/api/tv-commands';
import type { RemoteCommand } from '@/models/remote-commands';
import { showShortToast } from '@/platform/short-toast';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/** These add up the same in any order, so that none has to wait. */
const STEPS: RemoteCommand[] = ['PlayerNextAW', 'PlayerPrevAW'];

/** To the steered TV. What it makes of it comes by push message; a refusal is told at once. */
export async function sendTvCommand(command: RemoteCommand, data?: CommandData): Promise<void> {
  const { id } = store.getState().remote.current;
  if (id === undefined) return;
  const send = () => sendCommandToDevice(id, command, data);
  if (await (STEPS.includes(command) ? send() : orderInTurn(id, send))) return;
  showShortToast(translate('alerts').oopsSomethingWrong);
}
