/** Commands to TV apps, which the service relays, and the queues that it stores for them. */
import { showCommandSentToGen2TVToast } from '@/alerts/toast-presets';
import { getVersion } from '@/environment/environment';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { TvQueueEntry, QueueSection } from '@/models/display';
import { readOrigin } from '@/models/read-display-report';
import { readFields, readFlag, readListOf, readNumber, type Read } from '@/models/read-fields';
import type { RemoteCommand, SendContentMethod } from '@/models/remote-commands';
import { isWholeList } from '@/platform/sent-json';
import { getItem } from '@/platform/storage';

import { post } from './post';
import { readRecord } from './records';

type Id = number | string;

export interface CommandData {
  method?: SendContentMethod;
  awID?: Id;
  /** Null for a work outside of channels. */
  chID?: Id | null;
  queueAWs?: Id[];
  queueCHs?: Id[];
  /** The work to download or to delete. */
  id?: Id;
}

/** Returns whether the service accepted the command; the display responds later, by push message. */
export async function sendCommandToDevice(deviceId: Id, command: RemoteCommand, data: CommandData = {}) {
  const response = await post<Response>('/devices/sendMessageToNotificationsChannel', {
    json: { deviceId, command, data: { ...data, version: getVersion() } },
  });
  const isTaken = response?.status === 200;
  if (isTaken) showCommandSentToGen2TVToast(command);
  return isTaken;
}

const readEntry: Read<TvQueueEntry> = (value) => {
  const entry = readFields<TvQueueEntry>({
    artworkID: readNumber,
    originalChannelID: readOrigin,
    artworkData: (artwork) => readRecord('artwork', artwork as Artwork),
    downloaded: readFlag,
  })(value);
  // Some loose works only have the id of their record.
  const artworkID = entry?.artworkID ?? entry?.artworkData?.id;
  return artworkID === undefined ? undefined : { ...entry, artworkID };
};

const readSection = readFields<QueueSection>(
  {
    channelID: readNumber,
    channelData: (channel) => readRecord('channel', channel as Channel),
    artworks: readListOf(readEntry),
  },
  { artworks: [] },
);

const isWholeQueue = (sections: QueueSection[]) =>
  isWholeList(sections) && sections.every(({ artworks }) => isWholeList(artworks));

/**
 * The display's queue as stored by the service. Undefined on failure: an empty queue would clear the display
 * with the next edit. Set `mustBeWhole` to write the queue back.
 */
export async function getQueueData(deviceId: Id, mustBeWhole = false): Promise<QueueSection[] | undefined> {
  const reply = await post<{ queueData?: QueueSection[] }>('/devices/getQueueData', { deviceId });
  const sections = readListOf(readSection)(reply?.queueData);
  const isWhole = () => [reply?.queueData, sections].every((list) => list && isWholeQueue(list));
  return mustBeWhole && !isWhole() ? undefined : sections;
}

/** Returns the stored queue; undefined when it wasn't saved. */
export async function setQueuePlaylist(
  deviceId: Id,
  sections: QueueSection[],
): Promise<QueueSection[] | undefined> {
  const reply = await post<{ queue?: string }>('/devices/setQueuePlaylist', {
    deviceId,
    // Tells the service which phone needs no push message about this change.
    updaterRemoteId: (await getItem('pushyToken').catch(() => null)) ?? '',
    queuePlaylist: JSON.stringify(sections),
  });
  try {
    return reply?.queue ? (JSON.parse(reply.queue) as QueueSection[]) : undefined;
  } catch {
    return undefined;
  }
}
