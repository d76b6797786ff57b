import { getArtcasts, getCatalogs } from '@/api/own-content';
import { isAccepted, isReply } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import { holdsId } from '@/models/by-id';
import type { Channel, ChannelType } from '@/models/channel';

interface Identified {
  id: number;
}

export interface ChannelToCreate {
  type: ChannelType;
  name: string;
  aws: Identified[];
  cols: Identified[];
}

/** The last new channel that the service gave no answer about: it may be there. */
let unanswered: ChannelToCreate | undefined;

const isCreatedFrom = ({ name, artworks = [], collections = [] }: Channel, sent: ChannelToCreate) =>
  name === sent.name &&
  artworks.every(({ id }) => holdsId(sent.aws, id)) &&
  collections.every(({ id }) => holdsId(sent.cols, id));

/**
 * Creates a playlist or catalogue. After an answer that got lost, the newest one may be that channel already: then the new
 * record is saved onto it. `send` gets its id.
 */
export async function createOnce(
  channel: ChannelToCreate,
  send: (channelId?: Channel['id']) => Promise<ApiResponse | undefined>,
): Promise<ApiResponse | undefined> {
  const { type, name } = channel;
  const earlier = unanswered?.type === type && unanswered.name === name ? unanswered : undefined;
  let created: Channel | undefined;
  if (earlier) {
    const newest = await (type === 'AC' ? getArtcasts : getCatalogs)(1, 0, 1);
    // Without this answer, too, nobody knows.
    if (!newest) return undefined;
    created = newest.find((candidate) => isCreatedFrom(candidate, earlier));
  }
  const reply = await send(created?.id);
  // Of several records that got lost, any may be the one that is stored.
  const aws = [...(earlier?.aws ?? []), ...channel.aws];
  const cols = [...(earlier?.cols ?? []), ...channel.cols];
  unanswered = isReply(reply) ? undefined : { type, name, aws, cols };
  return created && isAccepted(reply) ? { ...reply, data: [created] } : reply;
}
