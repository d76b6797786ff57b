/*
 * Sends the play, show and hide commands for works and channels to the steered player. Each
 * exported function builds a mark, which describes the expected state for the store, and a send
 * function, and hands both to ask. That one looks up the player, runs the command in turn and
 * reports whether it was accepted; the toasts depend on that answer.
 */
import { askDisplay } from '@/actions/displays/ask-display';
import { orderInTurn } from '@/actions/timing/in-turn';
import {
  disableAW,
  disableCH,
  enableAW,
  enableCH,
  jumpToAW,
  jumpToAWinCollection,
  jumpToCH,
  sendContentOnTizen,
} from '@/api/display-commands';
import { isAccepted } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import type { PlaylistArtwork, PlaylistChannel } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { setAWCheckStatus, setCHCheckStatus, setCurrentStatus, type StatusMark } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { isChannelPlaying, selectPreview, type QueuePlace } from '../playing';
import { getWorks } from './playlist-rows';

type Send = (displayId: number) => Promise<ApiResponse | undefined>;

/** Returns whether the steered player accepted the command. */
async function ask(mark: StatusMark, send: Send) {
  // Read once, so the command goes to this player even if another one is steered by the time its
  // turn comes. Without a numeric id the result is false and nothing is sent.
  const { id } = store.getState().remote.current;
  return (
    typeof id === 'number' && askDisplay(mark, () => orderInTurn(id, async () => isAccepted(await send(id))))
  );
}

const toast = (text: 'show' | 'hide' | 'sent') => showShortToast(translate('screens.remote.toasts')[text]);

/** Plays on from this work. */
export function playWork(
  { original_id: id, fromDiscover }: Pick<PlaylistArtwork, 'original_id' | 'fromDiscover'>,
  { parentID, setID }: QueuePlace,
) {
  const playing = { CurItem: id, CurChannel: parentID, CurCollection: setID };
  // CurContentType, which selectPreview reads, is marked only for works that don't come from a
  // preview.
  const mark = setCurrentStatus(fromDiscover ? playing : { ...playing, CurContentType: '' });
  return ask([mark], (display) => {
    if (fromDiscover) return sendContentOnTizen(display, id, setID ?? 0, parentID);
    // Set 55 leads to the jump inside a collection; null or 0 to the plain jump within the
    // channel.
    return setID ? jumpToAWinCollection(display, id, setID, parentID) : jumpToAW(display, id, parentID);
  });
}

/** Hides a work on the player, or shows it again. */
export async function showOrHideWork(
  { original_id: id }: PlaylistArtwork,
  place: QueuePlace,
  isShown: boolean,
) {
  const { parentID, setID } = place;
  // The command names only the work and its channel; the set goes into the mark alone.
  const send: Send = (display) => (isShown ? enableAW : disableAW)(display, id, parentID);
  if (await ask([setAWCheckStatus(id, parentID, setID, isShown)], send)) toast(isShown ? 'show' : 'hide');
}

export async function playChannel(channel: PlaylistChannel) {
  // If work 1 isn't loaded, 2 is loaded but hidden and 3 is loaded and checked, the first to play
  // is 3. With all loaded works hidden, the first loaded one is taken.
  const loaded = getWorks(channel).filter(({ work }) => work.loaded);
  // The player skips hidden works.
  const first = loaded.find(({ work }) => work.checked) ?? loaded[0];
  if (!first) return systemAlert('', translate('screens.remote').noLoadedAW);
  const state = store.getState();
  const isPreview = selectPreview(state) !== null;
  const { original_id: id } = channel;
  // During a preview, a channel of the player's own list doesn't count as playing, so the command
  // is still sent.
  const isThere = isChannelPlaying(state.remote.status.current_status, isPreview, channel);
  const mark = setCurrentStatus({
    CurItem: first.work.original_id,
    CurChannel: id,
    CurCollection: first.setID,
    CurContentType: '',
  });
  // A channel that already plays gets the toast without a command, which would make it jump.
  if (isThere || (await ask([mark], (display) => jumpToCH(display, id)))) toast('sent');
}

export async function showOrHideChannel({ original_id: id }: PlaylistChannel, isShown: boolean) {
  const send: Send = (display) => (isShown ? enableCH : disableCH)(display, id);
  if (await ask([setCHCheckStatus(id, isShown)], send)) toast(isShown ? 'show' : 'hide');
}
