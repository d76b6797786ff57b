import { type PLAYER_ACTIONS, PLAYER_MODES, PLAYER_TYPES } from '@/messaging/analytics/names';
import { logActOnPlayer } from '@/messaging/analytics/playback-events';
import { store } from '@/store/store';

export type PlayerAction = (typeof PLAYER_ACTIONS)[keyof typeof PLAYER_ACTIONS];

/** Call before the action takes effect: the event records the player's state before it. */
export function logPlayerAction(action: PlayerAction, times?: { currentTime: number; duration: number }) {
  const { isAppInBackground, fullscreen, collapsed, paused } = store.getState().videoPlayer;
  const sheetMode = collapsed ? PLAYER_MODES.MINIMAZED : PLAYER_MODES.MAXIMAZED;
  const visibleMode = fullscreen ? PLAYER_MODES.FULLSCREEN : sheetMode;
  logActOnPlayer({
    action,
    paused,
    playerType: PLAYER_TYPES.PLAYER,
    playerMode: isAppInBackground ? PLAYER_MODES.BACKGROUND : visibleMode,
    ...times,
  });
}
