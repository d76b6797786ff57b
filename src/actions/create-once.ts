import { getArtcasts, getCatalogs } from '@/api/own-content';
import { isAccepted, isReply } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import { holdsId } from '@/models/by-id';
import type { Channel, ChannelType } from '@/models/channel';

interface Identified {
  id: number;
}

export interface NewChannel {
  type: ChannelType;
  name: string;
  aws: Identified[];
  cols: Identified[];
}

/** The last new channel that the service gave no answer about: it may be there. */
let unanswered: NewChannel | undefined;

const isCreatedFrom = ({ name, artworks = [], collections = [] }: Channel, sent: NewChannel) =>
  name === sent.name &&
  artworks.every(({ id }) => holdsId(sent.aws, id)) &&
  collections.every(({ id }) => holdsId(sent.cols, id));

/**
 * Creates a playlist or catalogue. After an answer that got lost, the newest one may be that channel already: then the new
 * record is saved onto it. `send` gets its id.
 */
export async function createOnce(
  channel: NewChannel,
  send: (channelId?: Channel['id']) => Promise<ApiResponse | undefined>,
): Promise<ApiResponse | undefined> {
  const { type, name } = channel;
  let created: Channel | undefined;
  if (unanswered?.type === type && unanswered.name === name) {
    const newest = await (type === 'AC' ? getArtcasts : getCatalogs)(1, 0, 1);
    // Without this answer, too, nobody knows.
    if (!newest) return undefined;
    created = newest.find((candidate) => unanswered && isCreatedFrom(candidate, unanswered));
  }
  const reply = await send(created?.id);
  if (isReply(reply)) unanswered = undefined;
  else if (!created) unanswered = channel;
  return created && isAccepted(reply) ? { ...reply, data: [created] } : reply;
}
