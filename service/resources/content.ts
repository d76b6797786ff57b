import type { Artwork } from '@/models/artwork';

import { refusal, type Call, type Endpoints, type Service } from '../http/call';
import { LISTS_OF_HELD_WORKS } from '../world/members';
import { presentArtwork, presentArtworks, presentChannel, presentMember } from '../world/present';
import { openTransfer } from '../world/transfers';

/** Single works, channels and members. */
export function content({ world }: Service): Endpoints {
  const { accounts, artworks, channels } = world;

  const isStaff = (call: Call) => [1, 3].includes(call.visitor?.user.role_id ?? 0);

  /** Hidden works are shown to those who hold them, too, who may want to give them back. */
  const isShownTo = (call: Call, { id, visible, user_id }: Artwork) =>
    visible ||
    user_id === call.visitor?.user.id ||
    LISTS_OF_HELD_WORKS.some((list) => call.visitor?.[list].includes(id)) ||
    isStaff(call);

  /** Hidden channels are shown to those who have added them, too. */
  const findChannel = (id: number, call: Call) => {
    const channel = channels.get(id);
    const isShown =
      channel &&
      (channel.record.visible ||
        channel.record.creator.user_id === call.visitor?.user.id ||
        call.visitor?.subscriptions.includes(id) ||
        isStaff(call));
    return isShown ? channel : undefined;
  };

  const channelReply = (id: number, call: Call) => {
    const channel = findChannel(id, call);
    if (!channel) return refusal('This channel is not available.');
    return { data: presentChannel(world, channel, call.visitor, call.query('load') === '2' ? 0 : undefined) };
  };

  const member = (call: Call) => {
    const url = call.field('url');
    const found = [...accounts.values()].find(({ user }) => user.url === url);
    if (!found) return refusal('This member is not known.');
    return { data: found === call.visitor ? found.user : presentMember(found) };
  };

  return {
    'POST /artworks/getArtworkData': (call) => {
      const seq = call.field('publishUniqueSeq');
      if (seq) {
        const transfer = openTransfer(world, seq, call.field('password'));
        if (typeof transfer === 'string') return refusal(transfer);
      }
      const artwork = artworks.get(call.id('artworkId'));
      const isInChannel = findChannel(call.id('channelId'), call)?.artworks.some(
        ({ id }) => id === artwork?.record.id,
      );
      if (!artwork || !(seq || isInChannel || isShownTo(call, artwork.record))) {
        return refusal('This artwork is not available.');
      }
      const owner = accounts.get(channels.get(call.id('channelId'))?.record.creator.user_id ?? 0);
      return {
        data: {
          ...presentArtwork(artwork, call.visitor),
          ...(owner && { channel_owner_is_consignee: owner.consigned.includes(artwork.record.id) }),
        },
      };
    },
    'POST /artworks/getArtworksByRange': (call) => ({
      artworks: presentArtworks(
        world,
        (call.json<{ artworksRange: number[] }>().artworksRange ?? []).map(Number),
        call.visitor,
      ),
    }),
    'POST /users/getUserDetailsByUrl': member,

    'POST /channels/getChannelData': (call) =>
      channelReply(Number(call.json<{ channelId: string }>().channelId), call),
    'POST /channels/getChannelsByRange': (call) => {
      const ids = (call.field('channelsRange') ?? '').split(',').map(Number);
      const found = ids.flatMap((id) => channels.get(id) ?? []).filter(({ record }) => record.visible);
      const limit = call.query('load') === '2' ? 0 : undefined;
      return {
        data: { channels: found.map((channel) => presentChannel(world, channel, call.visitor, limit)) },
      };
    },
    'POST /channels/getChannelDataByUrlName': (call) => {
      const seq = call.field('publishUniqueSeq');
      const urlName = call.field('channelUrlName') ?? call.json<{ channelUrlName: string }>().channelUrlName;
      const id = Number.parseInt(urlName ?? '', 10);
      if (!seq) return channelReply(id, call);
      const transfer = openTransfer(world, seq, call.field('password'));
      if (typeof transfer === 'string') return refusal(transfer);
      const channel = channels.get(id);
      return channel
        ? { data: presentChannel(world, channel, call.visitor) }
        : refusal('This channel is not available.');
    },
  };
}
