/*
 * Carries out the choice made for a TV: closes the sheet, sends the content and reports the
 * outcome by toast or alert. 'Replace' first reads the display's settings and may end there with
 * an alert; the other methods send at once. The entry is the input and also the identity of the
 * open sheet, so 'Replace' needs the very object that is in the store.
 */
import { readDisplaySettings } from '@/actions/displays/read-display-settings';
import { sendToTv } from '@/actions/displays/send-to-tv';
import { showAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { showAddedToGen2TVAppToast } from '@/alerts/toast-presets';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import type { TvDeviceSettings } from '@/models/display';
import type { SendContentMethod } from '@/models/remote-commands';
import { forceChangeSwiperIndex } from '@/store/aa-tv-player';
import { closeModal } from '@/store/modals';
import { inThisSession } from '@/store/session';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import type { TvActionsEntry } from './entry';

/** An alert can open only after the sheet has closed. */
const ALERT_DELAY = Math.max(200, CLOSING_TIME);
/** Delays the toast until the page below has appeared. */
const TOAST_DELAY = 500;

const pause = (duration: number) => inThisSession(new Promise((resolve) => setTimeout(resolve, duration)));

/**
 * Resolves once the closing time has passed, so callers await it before they show an alert.
 */
async function closeSheet({ key }: TvActionsEntry) {
  store.dispatch(closeModal(key));
  await pause(ALERT_DELAY);
}

/**
 * The sheet closes and the page below goes back before the TV has answered. With `isFromPlayOn`
 * the outcome waits for the slower of request and delay: an answer after 200 ms is reported at 500
 * ms, one after 900 ms at 900 ms.
 */
async function send(entry: TvActionsEntry, method: SendContentMethod) {
  const { key, type, device, data, artworks, here, isFromPlayOn = false, isFromRemote = false } = entry;
  store.dispatch(closeModal(key));
  here?.()?.back();
  const [isTaken] = await Promise.all([
    sendToTv(device, { type, channel: data, artworks, isFromRemote }, method),
    isFromPlayOn && pause(TOAST_DELAY),
  ]);
  if (!isTaken) return showSomeErrorHappenedAlert();
  showAddedToGen2TVAppToast(device, isFromPlayOn);
  if (isFromRemote && !isFromPlayOn && method === 'Play') store.dispatch(forceChangeSwiperIndex(0));
}

/** The queue can't be cleared while it contains scheduled channels. */
async function replaceQueue(entry: TvActionsEntry) {
  const settings = (await readDisplaySettings(entry.device)) as TvDeviceSettings | undefined;
  // The sheet may have been closed during the request.
  if (store.getState().modals.openedModal !== entry) return;
  // Without settings the schedule can't be checked, so nothing is cleared.
  if (!settings) {
    await closeSheet(entry);
    return showSomeErrorHappenedAlert();
  }
  // Entries without channels don't count: `[{ channels: [] }]` may be replaced, while a single
  // channel in any entry stops it.
  if (settings.schedule.some(({ channels }) => channels.length)) {
    await closeSheet(entry);
    return showAlert(translate('alerts').oops, translate('alerts').cannotClearQueue);
  }
  return send(entry, 'Replace');
}

export async function runTvAction(entry: TvActionsEntry, method: SendContentMethod) {
  await (method === 'Replace' ? replaceQueue(entry) : send(entry, method));
}
