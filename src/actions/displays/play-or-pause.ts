/*
 * Pauses or resumes a display or a group and shows the new state without waiting for the answer.
 * The status change and the request go to askDisplay together, and requests for one id pass
 * through orderInTurn.
 */
import { devicePause, devicePlay } from '@/api/display-commands';
import { isAccepted } from '@/api/reply';
import { sendCommandToDevice } from '@/api/tv-commands';
import { getPlayerAddress } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { setCurrentStatus, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

import { orderInTurn } from '../timing/in-turn';
import { askDisplay } from './ask-display';

const remote = () => store.getState().remote;

/** The field's name differs between TV apps and older players. */
const fieldOf = ({ platform }: CurrentDisplay) =>
  detectTVType(platform).isNewTVPlatform ? 'isPaused' : 'IsPaused';

async function send(display: CurrentDisplay, isPaused: boolean): Promise<boolean> {
  // Looked up when the request starts, not when the user taps, so a group's current members are
  // reached.
  const address = getPlayerAddress(remote().devices, display);
  // With nobody to reach, nothing was refused, so the shown state may stay.
  if (address === undefined) return true;
  // A list of ids takes the player request below, whatever the platform.
  if (!Array.isArray(address) && detectTVType(display.platform).isNewTVPlatform) {
    return sendCommandToDevice(address, isPaused ? 'PlayerPause' : 'PlayerPlay');
  }
  return isAccepted(await (isPaused ? devicePause : devicePlay)(address));
}

/** Pauses or resumes a display or a group. Returns whether the command was accepted. */
export function playOrPause(display: CurrentDisplay, isPaused: boolean): Promise<boolean> {
  return askDisplay([setCurrentStatus({ [fieldOf(display)]: isPaused })], () =>
    orderInTurn(display.id, () => send(display, isPaused)),
  );
}
