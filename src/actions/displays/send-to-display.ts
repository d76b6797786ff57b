/*
 * Picks the way to send content by the display's platform and starts it without waiting for the
 * outcome. TV apps get a single artwork as a command at once, while collections open a modal
 * first; older Samsung players get three ids after a series of checks. Results reach the person
 * through toasts, alerts or the refuse callback, not through the return value. What is sent
 * directly from here enters the recently played content only after it was accepted.
 */
import { showNeedToUpdateSamsungTVAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import {
  showAddedToGen2TVAppToast,
  showAddedToTizenToast,
  showDeviceOfflineToast,
} from '@/alerts/toast-presets';
import { getArtworkData, getChannelData } from '@/api/content';
import { sendContentOnTizen } from '@/api/display-commands';
import { getDeviceCurrentStatus } from '@/api/displays';
import { isAccepted } from '@/api/reply';
import { sendCommandToDevice } from '@/api/tv-commands';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import { getConnectionStage, parseToUTCDate } from '@/models/display-contact';
import { getAllConnectedDevices } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { MODAL_KEYS } from '@/models/modal-keys';
import { channelIdOf, type PlayOnContent } from '@/models/play-on-content';
import { REMOTE_COMMANDS } from '@/models/remote-commands';
import { compareVersionNumbers } from '@/models/version-numbers';
import { waitBriefly } from '@/platform/wait-briefly';
import type { Place } from '@/routes/place';
import { openModal } from '@/store/modals';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';
import { updateRecentDevices } from '@/store/remote';
import { store } from '@/store/store';

import { loadDisplays } from './load-displays';
import { openPlayerRemote } from './open-display-remote';
import { readDisplaySettings } from './read-display-settings';
import { SEND_ACTION_TYPES, type SendActionType } from './send-to-tv';

/** The last version of the older Samsung app that can't receive content. */
const OUTDATED_SAMSUNG_APP = '0.3.217';

/**
 * The window is given as a function because it is looked up only when it's about to close: after a
 * slow request it may yield nothing.
 */
export interface DisplayShipment {
  content: PlayOnContent;
  /** The art tour stays open, so that the work can be sent to several displays. */
  isFromArtTour: boolean;
  /**
   * The window in which the display was chosen; it closes when the content is sent. Undefined if there is none to
   * close.
   */
  here?: Place;
  /** A TV app plays the content at once, without asking for the method. */
  autoPlay?: boolean;
  /** Shows that this platform can't play the content. */
  refuse: (platform: 'tizen' | 'minix') => void;
}

/**
 * Undefined is allowed because content that is read again is passed on as it comes.
 */
type Played = Artwork | Channel | undefined;
const remember = (...played: Played[]) => void store.dispatch(addContentToRecentlyPlayed(played));

/** Sends content to a display in its platform's own way. False if the platform can't receive any. */
export function sendToDisplay(display: DisplayDevice, shipment: DisplayShipment): boolean {
  const { isNewTVPlatform, isTizen, isMinix } = detectTVType(display.platform);
  // Both sending branches go on after this function has returned.
  if (isNewTVPlatform) sendToSecondGenerationDisplay(display, shipment);
  else if (isTizen) void sendToOlderSamsungPlayer(display, shipment);
  else if (isMinix) shipment.refuse('minix');
  else return false;
  // Reached before any reply, so a display counts as recently used even if sending fails later.
  store.dispatch(updateRecentDevices(display.id));
  return true;
}

/** Whoever allows no notifications hears of no TV that was switched on: its record is read again. */
async function sendIfSwitchedOn(display: DisplayDevice, shipment: DisplayShipment) {
  const groups = await waitBriefly(loadDisplays());
  const newest = getAllConnectedDevices(groups).find(({ id }) => id === display.id);
  // A display that is missing from the new list is treated as offline too.
  if (!newest?.is_online) return showDeviceOfflineToast(display);
  const { here } = shipment;
  // Loading takes time: if the window has gone meanwhile, nothing is sent. The new record is
  // online, so the second pass can't lead back here.
  if (!here || here()) sendToSecondGenerationDisplay(newest, shipment);
}

function sendToSecondGenerationDisplay(display: DisplayDevice, shipment: DisplayShipment) {
  const { content, here, autoPlay = false } = shipment;
  if (!display.is_online) return void sendIfSwitchedOn(display, shipment);
  // Opens the modal for this display and returns nothing, so that each case below can return its
  // call.
  const ask = (type: SendActionType, data?: Channel, artworks?: Artwork[]) =>
    void store.dispatch(
      openModal({
        key: MODAL_KEYS.APPLE_TV_ACTIONS,
        type,
        device: display,
        data,
        artworks,
        isFromPlayOn: true,
        here,
        autoPlay,
      }),
    );
  // Content of the kind "nothing" matches no case and is ignored.
  switch (content.kind) {
    case 'artwork':
      return void sendArtworkToTv(display, content.artwork, shipment);
    case 'channel':
      // A custom queue isn't a real channel, so the modal gets the type alone and no channel.
      return content.channel.isCustomQueue
        ? ask(SEND_ACTION_TYPES.PLAYBACK_QUEUE)
        : ask(SEND_ACTION_TYPES.CHANNEL, content.channel);
    case 'works':
      return ask(SEND_ACTION_TYPES.PLAYBACK_QUEUE, undefined, content.artworks);
    case 'player':
      return ask(SEND_ACTION_TYPES.QUEUE);
  }
}

async function sendArtworkToTv(
  display: DisplayDevice,
  artwork: Artwork,
  { isFromArtTour, here }: DisplayShipment,
) {
  // Closes the window before the command is sent, so the person doesn't wait for the reply; a
  // failure then shows as an alert.
  here?.()?.back();
  const isTaken = await sendCommandToDevice(display.id, REMOTE_COMMANDS.PlayerSendChannelsAndArtworks, {
    method: 'Play',
    awID: artwork.id,
    chID: channelIdOf(artwork),
  });
  if (!isTaken) return showSomeErrorHappenedAlert();
  remember(artwork);
  showAddedToGen2TVAppToast(display, true, undefined, isFromArtTour);
}

/**
 * The ids that an older player needs, and a way to get the records for the recently played
 * content.
 */
interface PlayerShipment {
  /** 0 means the whole channel. */
  artworkId: number;
  /**
   * Taken from the collectionID: "55" becomes 55, while a missing one gives NaN and so 0.
   */
  setId: number;
  channelId: number;
  /**
   * A function, so that records are read again only once the player has accepted the content.
   */
  readPlayed: () => Promise<Played[]>;
}

/** Older players only accept works as part of a public channel; undefined for all others. */
async function prepareForPlayer(content: PlayOnContent): Promise<PlayerShipment | undefined> {
  // The caller already stops at "nothing"; excluding it here lets the type narrow to kinds that
  // have an artwork.
  if (content.kind === 'nothing' || content.kind === 'works') return undefined;
  if (content.kind === 'channel') {
    const { channel } = content;
    // Compared with true itself, so a missing or merely truthy value isn't public.
    if (channel.visible !== true) return undefined;
    const setId = Number(channel.collectionID) || 0;
    return { artworkId: 0, setId, channelId: channel.id, readPlayed: async () => [channel] };
  }
  const { artwork } = content;
  if (!artwork) return undefined;
  const setId = Number(artwork.collectionID) || 0;
  if (content.kind === 'player') {
    const { channel } = content;
    if (channel?.visible !== true) return undefined;
    // The player's own copies decide what is sent, but fresh ones are remembered; the two are read
    // in parallel.
    const readPlayed = () =>
      Promise.all([getChannelData(channel.id), getArtworkData(artwork.id, channel.id)]);
    return { artworkId: artwork.id, setId, channelId: channel.id, readPlayed };
  }
  const channelId = channelIdOf(artwork);
  // An artwork carries only the id of its channel, so the channel must be read to learn whether
  // it's public. Without an id no request is made. For work 7 of collection 55 in the public
  // channel 20, the result is 7, 55, 20.
  const channel = channelId === undefined ? undefined : await getChannelData(channelId);
  if (channel?.visible !== true) return undefined;
  return { artworkId: artwork.id, setId, channelId: channel.id, readPlayed: async () => [channel, artwork] };
}

/**
 * Checks contact, app version and content in this order, and ends with a message of its own at the
 * first that fails. The window closes only after these checks, so a refused choice can be changed.
 */
async function sendToOlderSamsungPlayer(
  display: DisplayDevice,
  { content, isFromArtTour, here, refuse }: DisplayShipment,
) {
  const status = await getDeviceCurrentStatus(display.id);
  if (!status) return showSomeErrorHappenedAlert();
  if (getConnectionStage(parseToUTCDate(status.last_accessed)) === 4) return showDeviceOfflineToast(display);
  const version = (await readDisplaySettings(display))?.Info?.AppVersion;
  if (!version) return showSomeErrorHappenedAlert();
  // The limit itself is outdated too: 0.3.217 stops here, 0.3.218 goes on.
  if (compareVersionNumbers(version, OUTDATED_SAMSUNG_APP) <= 0) return showNeedToUpdateSamsungTVAlert();
  // Comes after the checks, so a display that can't be reached is reported even when there is
  // nothing to send.
  if (content.kind === 'nothing') return;

  const shipment = await prepareForPlayer(content);
  if (!shipment) return refuse('tizen');
  // Looked up only now, after the requests. If the window has gone, the content is still sent, but
  // no remote opens.
  const way = here?.();
  if (way) {
    way.back();
    openPlayerRemote(display);
  }
  const { artworkId, setId, channelId, readPlayed } = shipment;
  if (!isAccepted(await sendContentOnTizen(display.id, artworkId, setId, channelId))) {
    return showSomeErrorHappenedAlert();
  }
  // Confirmed before the records are read, so the toast doesn't wait for those requests.
  showAddedToTizenToast(isFromArtTour, display);
  remember(...(await readPlayed()));
}
