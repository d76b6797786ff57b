/*
 * Clears the queue of the steered TV down to the entry that is playing. `askToClear` goes through
 * the display lock to a confirmation, and only its destructive button starts `clearQueue`. That
 * reads the settings and the queue afresh, stops if presets need the queue, and then sends the
 * shortened one.
 */
import { useNavigation } from '@react-navigation/native';

import { editTvQueue } from '@/actions/displays/edit-tv-queue';
import { readDisplaySettings } from '@/actions/displays/read-display-settings';
import { restoreQueueFromServer } from '@/actions/displays/restore-queue';
import { whileSteered } from '@/actions/displays/while-steered';
import { useDisplayLock } from '@/components/displays/remote-lock/use-display-lock';
import type { TvDeviceSettings } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { useAppSelector } from '@/store/hooks';
import { countQueue, selectTvPlaying } from '@/store/queue-selectors';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { onlyEntry } from './queue/tv-queue-edits';

async function clearQueue() {
  const { current } = store.getState().remote;
  const [settings, isRead] = await Promise.all([readDisplaySettings(current), restoreQueueFromServer()]);
  // Another TV may have been opened during the requests. The store's playlist would then belong to
  // that one, so this ends without a message.
  if (store.getState().remote.current.id !== current.id) return;
  const { oops, oopsSomethingWrong, cannotClearQueue } = translate('alerts');
  if (!settings || !isRead) return showShortToast(oopsSomethingWrong);
  // Presets play channels from the queue, so it can't be cleared.
  if ((settings as TvDeviceSettings).schedule.some(({ channels }) => channels.length)) {
    return systemAlert(oops, cannotClearQueue);
  }
  // Read again after the wait: the state from before it would lack the queue just restored from
  // the server.
  const state = store.getState();
  const rest = onlyEntry(state.aaTVPlayer.playlist, selectTvPlaying(state));
  // If nothing was playing, `rest` counts 0 and the queue is simply empty. The message explains an
  // entry that stayed, so it shows only after a successful edit.
  if ((await editTvQueue(rest, { isWhole: true })) && countQueue(rest)) {
    systemAlert(translate('videoPlayer').cannotDeleteCurrent);
  }
}

function askToClearQueue() {
  const { cancel, remove } = translate('buttons');
  systemAlert(translate('videoPlayer').makeSureAlertTitle, translate('alerts').clearAllQueue, [
    { text: cancel, style: 'cancel' },
    { text: remove, style: 'destructive', onPress: whileSteered(() => void clearQueue()) },
  ]);
}

/** Clears the steered TV's queue except for the playing work, after the lock code and a confirmation. */
export function useClearQueue() {
  const display = useAppSelector(({ remote }) => remote.current);
  const navigation = useNavigation();
  const { press, lockModal } = useDisplayLock({
    display,
    changes: { content: true },
    // The settings may load after the person has left the page.
    run: () => navigation.isFocused() && askToClearQueue(),
  });
  return { askToClear: press, lockModal };
}
