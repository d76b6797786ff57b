import { getDeviceContent, getGroupContent, saveDeviceContent, saveGroupContent } from '@/api/displays';
import { isAccepted } from '@/api/reply';
import type { DisplayContent } from '@/models/display';
import { type DisplayChoice, isContentChanged, mergeChoice, toChoice } from '@/models/display-content';
import { showShortToast } from '@/platform/short-toast';
import { setDeviceContent, setTempDeviceContent, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { displayContentTurn } from '../timing/in-turn';
import { readForCurrent } from './read-for-current';

type Id = NonNullable<CurrentDisplay['id']>;
type Read = (id: Id, signal?: AbortSignal) => Promise<DisplayContent | undefined>;

const remote = () => store.getState().remote;

/** Reads the content of the steered older player or group; undefined if the request fails. */
export const readDisplayContent = (read: Read, signal?: AbortSignal) =>
  readForCurrent(
    (id) => displayContentTurn(id).read(() => read(id, signal)),
    ({ remote: { deviceContent } }) => deviceContent,
  );

/** Stores the content as the service has it, and keeps unsaved edits. */
export function showContent(content: DisplayContent) {
  const { deviceContent: before, tempDeviceContent: edited } = remote();
  const choice = edited && mergeChoice(toChoice(edited), before && toChoice(before), toChoice(content));
  store.dispatch(setDeviceContent(content));
  store.dispatch(setTempDeviceContent({ ...content, ...choice }));
}

function send({ id, devices }: CurrentDisplay & { id: Id }, choice: DisplayChoice) {
  const { selectedChannelIds, selectedCollectionIds, distributed = false, ...lists } = choice;
  const content = { channelIds: selectedChannelIds, collectionIds: selectedCollectionIds, ...lists };
  return devices
    ? saveGroupContent({ groupId: id, ...content, isDistributed: distributed })
    : saveDeviceContent({ deviceId: id, ...content });
}

/**
 * Saves the edited content of the steered player or group, merged with changes made elsewhere. If that fails, the
 * edits stay unsaved.
 */
export async function saveDisplayContent() {
  const { current, deviceContent: before, tempDeviceContent: edited } = remote();
  const { id, devices } = current;
  if (id === undefined || !before || !edited) return;
  // Before the request: the push message about this save may arrive before the response.
  const shown = { ...before, ...toChoice(edited) };
  store.dispatch(setDeviceContent(shown));

  const taken = await displayContentTurn(id).write(async () => {
    const stored = await (devices ? getGroupContent : getDeviceContent)(id);
    if (!stored) return undefined;
    const choice = mergeChoice(toChoice(edited), toChoice(before), toChoice(stored));
    return isAccepted(await send({ ...current, id }, choice)) ? choice : undefined;
  });
  if (!taken) showShortToast(translate('alerts').oopsSomethingWrong);
  const { current: steered, deviceContent: held } = remote();
  if (steered.id !== id || !held || isContentChanged(held, shown, Boolean(devices))) return;
  if (taken) showContent({ ...held, ...taken });
  else store.dispatch(setDeviceContent({ ...held, ...toChoice(before) }));
}
