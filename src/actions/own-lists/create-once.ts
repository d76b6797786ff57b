import { getArtcasts, getCatalogs } from '@/api/own-content';
import { isAccepted, isReply } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import { holdsId } from '@/models/by-id';
import type { Channel, ChannelType } from '@/models/channel';
import { untilSessionEnds } from '@/store/session';

interface Identified {
  id: number;
}

export interface ChannelToCreate {
  type: ChannelType;
  name: string;
  aws: Identified[];
  cols: Identified[];
}

/** The last request to create a channel that got no response: the channel may exist. */
let unanswered: ChannelToCreate | undefined;

const isCreatedFrom = ({ name, artworks = [], collections = [] }: Channel, sent: ChannelToCreate) =>
  name === sent.name &&
  artworks.every(({ id }) => holdsId(sent.aws, id)) &&
  collections.every(({ id }) => holdsId(sent.cols, id));

/**
 * Creates a playlist or catalogue without duplicates after a lost response: if the newest channel matches the earlier
 * request, its id is passed to `send`, which then updates it.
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
    // Unknown whether the channel exists, so nothing is created.
    if (!newest) return undefined;
    created = newest.find((candidate) => isCreatedFrom(candidate, earlier));
  }
  const answer = send(created?.id);
  // After several lost requests, any of them may be the stored one, so their ids are collected.
  const aws = [...(earlier?.aws ?? []), ...channel.aws];
  const cols = [...(earlier?.cols ?? []), ...channel.cols];
  // A request that runs when its session ends is lost, too.
  void untilSessionEnds(answer).then((reply) => {
    unanswered = isReply(reply) ? undefined : { type, name, aws, cols };
  });
  const reply = await answer;
  return created && isAccepted(reply) ? { ...reply, data: [created] } : reply;
}
