/**
 * Commands to older players. A group is addressed by the ids of all its members. A reply only confirms the
 * request: the player acts later, and reports by push message.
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

/** Arguments follow the command after an encoded space. */
function order(deviceIds: Ids, word: string, ...args: (Id | null | undefined)[]) {
  const given = args.filter((arg) => arg != null).join(',');
  return post(PATH + (given ? `${word}%20${given}` : word), { deviceIds });
}

export const rebootDevice = (deviceIds: Ids) => order(deviceIds, 'Reboot');
export const restartDevice = (deviceIds: Ids) => order(deviceIds, 'Restart');
/** Asks for a new report. */
export const updateDevicesStatus = (deviceIds: Ids) => order(deviceIds, 'UpdateStatus/');

/** `parentId` is the channel that contains the work in the player's list. */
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

/** Plays content that isn't in the player's own list: artwork 0 means the whole channel, set 0 no set. */
export const sendContentOnTizen = (deviceIds: Ids, artworkId: Id, setId: Id, channelId: Id) =>
  order(deviceIds, 'DscvrAW', artworkId, setId, channelId);
