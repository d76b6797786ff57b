import {
  deviceNextAW,
  deviceNextChannel,
  devicePrevAW,
  devicePrevChannel,
  deviceToggleSidebar,
} from '@/api/display-commands';
import { isAccepted } from '@/api/reply';
import { getPlayerAddress } from '@/models/display-groups';
import { isTizenPlayer } from '@/models/display-platforms';
import { showShortToast } from '@/platform/short-toast';
import { setCurrentStatus, type CurrentDisplay, type StatusMark } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { askDisplay } from './ask-display';
import { playOrPause } from './play-or-pause';

const remote = () => store.getState().remote;

/**
 * Shows that a display accepted a command, if it is still selected. Not for groups, where one response stands for
 * many displays.
 */
function confirm(asked: CurrentDisplay, text: keyof ReturnType<typeof translate<'screens.remote.toasts'>>) {
  if (asked.devices || remote().current.id !== asked.id) return;
  showShortToast(translate('screens.remote.toasts')[text]);
}

const STEPS = {
  prevAW: devicePrevAW,
  nextAW: deviceNextAW,
  prevCH: devicePrevChannel,
  nextCH: deviceNextChannel,
};

async function order(send: (typeof STEPS)['nextAW'], mark: StatusMark = []) {
  const { current, devices } = remote();
  const address = getPlayerAddress(devices, current);
  return address !== undefined && askDisplay(mark, async () => isAccepted(await send(address)));
}

/** Changes to the next or previous artwork or channel on the steered older player or group. */
export async function stepPlayer(step: keyof typeof STEPS) {
  const { current } = remote();
  if (await order(STEPS[step])) confirm(current, step);
}

export async function playOrPausePlayer(isPaused: boolean) {
  const { current } = remote();
  if (await playOrPause(current, isPaused)) confirm(current, isPaused ? 'pause' : 'play');
}

/** Samsung's older player has no sidebar: there the same command returns to the previous screen. */
export async function togglePlayerSidebar() {
  const { current, status } = remote();
  const isOpen = Boolean(status.current_status?.IsSidebarOpen);
  if (!(await order(deviceToggleSidebar, [setCurrentStatus({ IsSidebarOpen: !isOpen })]))) return;
  if (isTizenPlayer(current)) confirm(current, 'backToPreviousScreen');
  else confirm(current, isOpen ? 'closeSB' : 'openSB');
}
