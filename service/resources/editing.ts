import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

import { info, refusal, success, type Endpoints, type Service } from '../http/call';
import { createChannel, type StoredChannel } from '../world/channels';
import { toggled, withAll, without } from '../world/lists';
import { LISTS_OF_HELD_WORKS, type Account } from '../world/members';
import { presentArtwork, presentChannel } from '../world/present';
import { TAGS } from '../world/vocabulary';

interface ChannelEdit extends Partial<Channel> {
  channelId?: number | string;
  aws?: { id: number; order: number }[];
  cols?: { id: number; order: number }[];
}

interface ArtworkEdit extends Partial<Artwork> {
  artworkId: number | string;
  artistFirstName?: string;
  artistLastName?: string;
}

const LISTS_OF_WORKS = ['favourites', ...LISTS_OF_HELD_WORKS] as const;

/** Other fields of an edit are ignored. */
const EDITABLE = [
  'title',
  'description',
  'creation_date',
  'category',
  'tags',
  'link',
  'restricted',
  'visible',
  'display_guidelines',
  'sale_type',
  'price',
  'currency',
  'hide_price',
  'total_copies',
  'preview_wm',
] as const;

/** Edits of works and channels. */
export function editing({ world, hub }: Service): Endpoints {
  const { artworks, channels } = world;

  const ownChannel = (id: number, userId: number) => {
    const channel = channels.get(id);
    return channel?.record.creator.user_id === userId ? channel : undefined;
  };

  const renumber = (channel: StoredChannel, entries: { id: number; order: number }[]) => {
    channel.artworks = entries.map(({ id, order }) => ({ id: Number(id), order: Number(order) }));
  };

  /** Works in a member's own playlists are also favourites. */
  const saveWorksOf = ({ record, artworks: entries }: StoredChannel, member: Account) => {
    if (record.type !== 'AC') return;
    member.favourites = withAll(
      member.favourites,
      entries.map(({ id }) => id),
    );
  };

  return {
    'POST /channels/createNewChannel': (call) => {
      const { channelId, aws, cols, artworks: _, collections: __, ...record } = call.json<ChannelEdit>();
      const { user } = call.member;
      if (!record.name?.trim()) return { ...refusal('Please enter a name.'), errors: 'Please enter a name.' };
      const old = channelId ? ownChannel(Number(channelId), user.id) : undefined;
      if (channelId && !old) return refusal('Only the creator can change this channel.');
      const channel =
        old ??
        createChannel({
          id: world.newId(),
          name: record.name,
          type: record.type ?? 'AC',
          owner: user,
          artworks: [],
        });
      const { id, creator, url_name } = channel.record;
      Object.assign(channel.record, record, { id, creator, url_name });
      if (aws) renumber(channel, aws);
      saveWorksOf(channel, call.member);
      if (cols) channel.sets = cols.map((set) => ({ id: Number(set.id), order: Number(set.order) }));
      channels.set(id, channel);
      return {
        ...success(old ? 'Your changes were saved.' : `"${record.name}" was created.`),
        data: [presentChannel(world, channel, call.member)],
      };
    },
    'POST /channels/addEntitiesToChannel': (call) => {
      const { channelId, awsToAdd = [] } = call.json<{ channelId: number; awsToAdd: number[] }>();
      const channel = ownChannel(Number(channelId), call.member.user.id);
      if (!channel) return refusal('Only the creator can change this channel.');
      const known = channel.artworks.map(({ id }) => id);
      const added = awsToAdd.map(Number).filter((id) => artworks.has(id) && !known.includes(id));
      renumber(
        channel,
        [...known, ...added].map((id, index) => ({ id, order: index + 1 })),
      );
      saveWorksOf(channel, call.member);
      return { ...success(`Added to "${channel.record.name}".`), data: added };
    },
    'POST /channels/deleteChannel': (call) => {
      const id = call.id('channelId');
      if (!ownChannel(id, call.member.user.id)) return refusal('Only the creator can delete this channel.');
      channels.delete(id);
      return success('The channel was deleted.');
    },

    'POST /artworks/addArtwork': (call) => {
      const id = call.id('artworkId');
      if (artworks.get(id)?.record.sale_type !== 'FRE') return refusal('Only free artworks can be added.');
      call.member.collected = toggled(call.member.collected, id);
      if (call.member.collected.includes(id)) call.member.favourites = without(call.member.favourites, id);
      return success(
        call.member.collected.includes(id)
          ? 'The artwork was added to your vault.'
          : 'The artwork was removed from your vault.',
      );
    },
    'POST /artworks/inquireArtwork': () => success('Your message was sent to the artist.'),
    'POST /artworks/deleteArtwork': (call) => {
      const id = call.id('artworkId');
      const artwork = artworks.get(id);
      if (artwork?.record.user_id !== call.member.user.id)
        return refusal('Only the owner can delete this artwork.');
      if (Number(artwork.record.purchased_copies) > 0) {
        return refusal('This artwork can not be deleted: an edition was already sold.');
      }
      artworks.delete(id);
      channels.forEach((channel) => {
        channel.artworks = channel.artworks.filter((entry) => entry.id !== id);
      });
      world.accounts.forEach((member) => {
        for (const list of LISTS_OF_WORKS) member[list] = without(member[list], id);
      });
      return info('The artwork was deleted.');
    },
    'POST /artworks/updateStatus': (call) => {
      const artwork = artworks.get(call.id('artworkId'));
      if (artwork?.record.user_id !== call.member.user.id) return refusal('This upload is not yours.');
      artwork.record.status = call.field('status') as Artwork['status'];
      hub.tell('updateArtworkUploadAborted', { artworkId: artwork.record.id, userId: call.member.user.id });
      return success('Successfully updated');
    },
    'POST /artworks/createNewArtwork': (call) => {
      const { artworkId, ...changes } = call.json<ArtworkEdit>();
      const artwork = artworks.get(Number(artworkId));
      if (artwork?.record.user_id !== call.member.user.id)
        return { errors: 'Only the owner can change this artwork.' };
      const { record } = artwork;
      EDITABLE.forEach((field) => {
        if (field in changes) Object.assign(record, { [field]: changes[field] });
      });
      record.extra_metadata = { ...record.extra_metadata, ...changes.extra_metadata };
      const { artist } = record;
      const { artistFirstName: first = artist.first_name, artistLastName: last = artist.last_name } = changes;
      record.artist = {
        ...artist,
        first_name: first,
        last_name: last,
        display_name: [first, last].filter(Boolean).join(' ') || artist.display_name,
      };
      return { ...success('Your changes were saved.'), data: presentArtwork(artwork, call.member) };
    },

    'POST /categories/getAll': () => ({ data: world.categories }),
    'POST /tags/getTags': (call) => {
      const query = call.field('query')?.toLowerCase() ?? '';
      // Older tags may contain spaces, which are refused now.
      const known = [...TAGS, 'night sky'];
      return { tags: known.filter((tag) => tag.startsWith(query)).map((name) => ({ Tag: { name } })) };
    },
  };
}
