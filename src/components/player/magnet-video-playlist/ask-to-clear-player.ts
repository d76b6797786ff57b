/*
 * Asks before the queue is emptied and logs the request as well as either answer. Confirming
 * collapses the sheet first and clears the state 300 ms later, the time that `useSheet` takes to
 * settle.
 */
import { logPlayerAction } from '@/components/player/custom-video-player-controls/log-player-action';
import { ALERT_ACTIONS, PLAYER_ACTIONS } from '@/messaging/analytics/names';
import { logConfirmClosePlayer } from '@/messaging/analytics/playback-events';
import { openAirPlayList } from '@/platform/airplay';
import { systemAlert } from '@/platform/system-alert';
import { store } from '@/store/store';
import { clearVideoPlayer, setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';

/** The queue is emptied once the sheet has closed. */
const CLOSING_MS = 300;

/** Asks, then clears the queue, which unmounts the player. */
export function askToClearPlayer() {
  logPlayerAction(PLAYER_ACTIONS.CLOSE);
  const texts = translate('videoPlayer');
  const clear = () => {
    logConfirmClosePlayer(ALERT_ACTIONS.CONFIRM);
    store.dispatch(setCollapsed(true));
    setTimeout(() => {
      // Read before clearing, so that what clearing does to the state can't change the answer, and
      // inside the timer, so that a connection made or lost while the sheet closes still counts.
      const { airplayConnected } = store.getState().videoPlayer;
      store.dispatch(clearVideoPlayer());
      if (airplayConnected) openAirPlayList();
    }, CLOSING_MS);
  };
  systemAlert(texts.makeSureAlertTitle, texts.closePlayerAlertText, [
    {
      text: texts.noAlertButton,
      style: 'cancel',
      onPress: () => logConfirmClosePlayer(ALERT_ACTIONS.CANCEL),
    },
    { text: texts.closePlayerAlertButton, onPress: clear },
  ]);
}
