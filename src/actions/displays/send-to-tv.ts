import { getChannelData } from '@/api/content';
import { sendCommandToDevice, type CommandData } from '@/api/tv-commands';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import type { QueueChannel } from '@/models/queue';
import { REMOTE_COMMANDS, type RemoteCommand, type SendContentMethod } from '@/models/remote-commands';
import { systemAlert } from '@/platform/system-alert';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/** The collections that can be sent to a TV app. */
export const SEND_ACTION_TYPES = {
  /** The phone's queue. */
  QUEUE: 'QUEUE',
  /** Only the single works in the phone's queue, without its channels. */
  PLAYBACK_QUEUE: 'PLAYBACK_QUEUE',
  FAVORITES: 'FAVORITES',
  VAULT: 'VAULT',
  PORTFOLIO: 'PORTFOLIO',
  EDITORS: 'EDITORS',
  CHANNEL: 'CHANNEL',
} as const;

export type SendActionType = keyof typeof SEND_ACTION_TYPES;

export interface TvShipment {
  type: SendActionType;
  /** Only for "CHANNEL". */
  channel?: Channel;
  /** Only for "PLAYBACK_QUEUE": the works of another TV, in place of those of the phone's queue. */
  artworks?: Artwork[];
  /** Content sent from the TV remote isn't added to the recently played. */
  isFromRemote?: boolean;
}

const COMMANDS: Record<SendActionType, RemoteCommand> = {
  QUEUE: REMOTE_COMMANDS.PlayerSyncQueue,
  PLAYBACK_QUEUE: REMOTE_COMMANDS.PlayerSyncQueue,
  FAVORITES: REMOTE_COMMANDS.PlayerPlayWishlist,
  VAULT: REMOTE_COMMANDS.PlayerPlayVault,
  PORTFOLIO: REMOTE_COMMANDS.PlayerPlayPortfolio,
  EDITORS: REMOTE_COMMANDS.PlayerPlayEditorsPick,
  CHANNEL: REMOTE_COMMANDS.PlayerSendChannelsAndArtworks,
};

const idsOf = (records: { id: number }[]) => records.map(({ id }) => id);

function describe({ type, channel, artworks }: TvShipment): CommandData {
  const { playlist, currentArtwork, currentChannel } = store.getState().videoPlayer;
  const queueAWs = idsOf(artworks ?? playlist.artworks);
  switch (type) {
    case 'QUEUE':
      return {
        awID: currentArtwork ?? undefined,
        chID: currentChannel,
        queueAWs,
        queueCHs: idsOf(playlist.channels),
      };
    case 'PLAYBACK_QUEUE':
      return { awID: queueAWs.find((id) => id === currentArtwork) ?? queueAWs[0], queueAWs, queueCHs: [] };
    case 'CHANNEL':
      return { chID: channel?.id };
    default:
      return {};
  }
}

/** Channels in the phone's queue that the user has edited: the TV plays them unedited. */
function changedChannels({ type, channel, artworks }: TvShipment): QueueChannel[] {
  if (artworks) return [];
  const changed = store.getState().videoPlayer.playlist.channels.filter(({ basedOn }) => basedOn);
  if (type === 'CHANNEL') return changed.filter(({ id }) => id === channel?.id);
  return type === 'QUEUE' || type === 'PLAYBACK_QUEUE' ? changed : [];
}

async function remember(channel: Channel, isChanged: boolean) {
  const isWhole = Boolean(channel.artworks) && !isChanged;
  const played = isWhole ? channel : await getChannelData(channel.id);
  store.dispatch(addContentToRecentlyPlayed(played));
}

/** Returns whether the service accepted the command; the TV's reaction arrives by push message. */
export async function sendToTv(
  device: DisplayDevice,
  shipment: TvShipment,
  method: SendContentMethod,
): Promise<boolean> {
  const data = describe(shipment);
  const isEmpty = data.queueAWs?.length === 0 && !data.queueCHs?.length;
  // With nothing to play instead, this would only clear the TV.
  if (isEmpty && method === 'Replace') return false;
  const isChanged = changedChannels(shipment).length > 0;
  if (isChanged) {
    systemAlert(translate('alerts').pleaseNote, translate('pairAppleTV').queueSentWithChanges);
  }
  const isTaken = await sendCommandToDevice(device.id, COMMANDS[shipment.type], { method, ...data });
  const { channel, isFromRemote } = shipment;
  if (isTaken && channel && !isFromRemote) void remember(channel, isChanged);
  return isTaken;
}
