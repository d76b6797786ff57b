import { devicePause, devicePlay } from '@/api/display-commands';
import { isAccepted } from '@/api/reply';
import { sendCommandToDevice } from '@/api/tv-commands';
import { getTargetIds } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { showShortToast } from '@/platform/short-toast';
import { setStatus, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

const remote = () => store.getState().remote;

/** TV apps and older players report it under names of their own. */
const fieldOf = ({ platform }: CurrentDisplay) =>
  detectTVType(platform).isNewTVPlatform ? 'isPaused' : 'IsPaused';

/** Changes this one field: other reports may have come since the tap. */
function show(field: ReturnType<typeof fieldOf>, isPaused: boolean) {
  const { status } = remote();
  store.dispatch(setStatus({ ...status, current_status: { ...status.current_status, [field]: isPaused } }));
}

async function send(display: CurrentDisplay, isPaused: boolean): Promise<boolean> {
  const [id] = getTargetIds(remote().devices, display);
  if (id === undefined) return true;
  if (detectTVType(display.platform).isNewTVPlatform) {
    return sendCommandToDevice(id, isPaused ? 'PlayerPause' : 'PlayerPlay');
  }
  const order = isPaused ? devicePause : devicePlay;
  return isAccepted(await order(getTargetIds(remote().devices, display)));
}

/** Whether a display or a group is paused, as far as the phone knows. */
export const isDisplayPaused = (display: CurrentDisplay) =>
  Boolean(remote().status.current_status?.[fieldOf(display)]);

/** Stops a display or a group, or lets it go on. The tap shows at once; a refusal takes it back. */
export async function playOrPause(display: CurrentDisplay): Promise<void> {
  const field = fieldOf(display);
  const { id } = remote().current;
  const isPaused = !isDisplayPaused(display);
  show(field, isPaused);
  if (await send(display, isPaused)) return;
  showShortToast(translate('alerts').oopsSomethingWrong);
  const isStillShown = remote().current.id === id && remote().status.current_status?.[field] === isPaused;
  if (isStillShown) show(field, !isPaused);
}
