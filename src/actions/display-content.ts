import { saveDeviceContent, saveGroupContent } from '@/api/displays';
import { isAccepted } from '@/api/reply';
import type { DisplayContent } from '@/models/display';
import { isContentChanged, toChoice } from '@/models/display-content';
import { mergeEdits } from '@/models/merge-edits';
import { showShortToast } from '@/platform/short-toast';
import { setDeviceContent, setTempDeviceContent, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { displayContentTurn } from './in-turn';
import { readForCurrent } from './read-for-current';

type Id = NonNullable<CurrentDisplay['id']>;
type Read = (id: Id, signal?: AbortSignal) => Promise<DisplayContent | undefined>;

const remote = () => store.getState().remote;

/** What the steered older player or group shows; nothing without an answer. */
export const readDisplayContent = (read: Read, signal?: AbortSignal) =>
  readForCurrent(
    (id) => displayContentTurn(id).read(() => read(id, signal)),
    ({ remote: { deviceContent } }) => deviceContent,
  );

/** Takes over what the service holds. What is being edited of it stays. */
export function showContent(content: DisplayContent) {
  const { deviceContent: before, tempDeviceContent: edited } = remote();
  const choice = edited && mergeEdits(toChoice(edited), before && toChoice(before), toChoice(content));
  store.dispatch(setDeviceContent(content));
  store.dispatch(setTempDeviceContent({ ...content, ...choice }));
}

function send({ id, devices }: CurrentDisplay & { id: Id }, content: DisplayContent) {
  const { selectedChannelIds, selectedCollectionIds, distributed = false, ...lists } = content;
  const choice = {
    channelIds: selectedChannelIds,
    collectionIds: selectedCollectionIds,
    displayVault: lists.displayVault,
    displayPortfolio: lists.displayPortfolio,
    displayWishlist: lists.displayWishlist,
  };
  return devices
    ? saveGroupContent({ groupId: id, ...choice, isDistributed: distributed })
    : saveDeviceContent({ deviceId: id, ...choice });
}

/** Tells the steered player or group to show what was chosen. Refused, the choice goes on waiting to be saved. */
export async function saveDisplayContent() {
  const { current, deviceContent: before, tempDeviceContent: edited } = remote();
  const { id, devices } = current;
  if (id === undefined || !before || !edited) return;
  // At once: the news of this save may come before its reply.
  const sent = { ...before, ...toChoice(edited) };
  store.dispatch(setDeviceContent(sent));

  const isTaken = await displayContentTurn(id).write(async () =>
    isAccepted(await send({ ...current, id }, sent)),
  );
  if (isTaken) return;
  showShortToast(translate('alerts').oopsSomethingWrong);
  const { current: steered, deviceContent: held } = remote();
  const isStillShown = held && !isContentChanged(held, sent, Boolean(devices));
  if (steered.id === id && isStillShown) store.dispatch(setDeviceContent({ ...held, ...toChoice(before) }));
}
