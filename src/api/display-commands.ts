/**
 * Orders to older players. A group is addressed by the ids of all its members. The player acts on its own time
 * and reports by push message, so callers only wait for a reply.
 */
import { post } from './post';

type Id = number | string;
type Ids = Id | Id[];

const PATH = '/player/notifyPlayerDevices/';

const command = (word: string) => (deviceIds: Ids) =>
  post(PATH + word, { json: { deviceIds, view: 'mobile' } });

export const devicePause = command('Pause');
export const devicePlay = command('Resume');
export const deviceNextAW = command('NextAW');
export const devicePrevAW = command('PrevAW');
export const deviceNextChannel = command('NextChannel');
export const devicePrevChannel = command('PrevChannel');
export const deviceToggleSidebar = command('ToggleSidebar');

/** Arguments follow the word after an encoded blank. */
function order(deviceIds: Ids, word: string, ...args: (Id | null | undefined)[]) {
  const given = args.filter((arg) => arg != null).join(',');
  return post(PATH + (given ? `${word}%20${given}` : word), { deviceIds });
}

export const rebootDevice = (deviceIds: Ids) => order(deviceIds, 'Reboot');
export const restartDevice = (deviceIds: Ids) => order(deviceIds, 'Restart');
/** Asks for a new report. */
export const updateDevicesStatus = (deviceIds: Ids) => order(deviceIds, 'UpdateStatus/');

/** The parent is the channel that the work stands under in the player's list. */
export const enableAW = (deviceIds: Ids, artworkId: Id, parentId?: Id | null) =>
  order(deviceIds, 'EnableAW', artworkId, parentId);
export const disableAW = (deviceIds: Ids, artworkId: Id, parentId?: Id | null) =>
  order(deviceIds, 'DisableAW', artworkId, parentId);
export const enableCH = (deviceIds: Ids, channelId: Id) => order(deviceIds, 'EnableCH', channelId);
export const disableCH = (deviceIds: Ids, channelId: Id) => order(deviceIds, 'DisableCH', channelId);

export const jumpToCH = (deviceIds: Ids, channelId: Id) => order(deviceIds, 'JumpToCH', channelId);
export const jumpToAW = (deviceIds: Ids, artworkId: Id, channelId: Id) =>
  order(deviceIds, 'JumpToAW', artworkId, channelId);
export const jumpToAWinCollection = (deviceIds: Ids, artworkId: Id, setId: Id, channelId: Id) =>
  order(deviceIds, 'JumpToAWInCollection', artworkId, setId, channelId);

/** Plays what the player does not hold itself: artwork 0 stands for the whole channel, set 0 for no set. */
export const sendContentOnTizen = (deviceIds: Ids, artworkId: Id, setId: Id, channelId: Id) =>
  order(deviceIds, 'DscvrAW', artworkId, setId, channelId);
