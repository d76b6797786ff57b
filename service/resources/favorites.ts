/*
 * Answers the calls that change which works a member has saved and which channels they follow.
 * Both lists live on the member's account, and the calls replace them with new arrays instead of
 * editing them in place. Following by a private link first passes through openTransfer, whose text
 * answer is a refusal. Dropping a saved work also reaches into the member's own playlists.
 */
import { refusal, success, type Call, type Endpoints, type Service } from '../http/call';
import { ownChannels } from '../world/find';
import { toggled } from '../world/lists';
import { openTransfer } from '../world/transfers';

/** Favourite works, and the channels that a member follows. */
export function favorites({ world }: Service): Endpoints {
  const { channels } = world;

  const subscribe = (call: Call) => {
    const seq = call.field('publishUniqueSeq');
    const transfer = seq ? openTransfer(world, seq, call.field('password')) : undefined;
    if (typeof transfer === 'string') return refusal(transfer);
    const { onBoardingChannelsIds } = call.json<{ onBoardingChannelsIds: number[] }>();
    // One channelId serves as a list of one when no onBoardingChannelsIds come. Ids without a
    // channel are dropped, so a mixed list still succeeds with what is left.
    const ids = (onBoardingChannelsIds ?? [call.id('channelId')])
      .map(Number)
      .filter((id) => channels.has(id));
    if (!ids.length) return refusal('This channel is not available.');
    // New ids go to the front and the Set keeps the first of two equals: following 7 with [5, 7]
    // stored gives [7, 5].
    call.member.subscriptions = [...new Set([...ids, ...call.member.subscriptions])];
    return { ...success('The channel was added to your area.'), new_value: true };
  };

  return {
    'POST /artworks/toggleWishlist': (call) => {
      const id = call.id('artworkId');
      if (!world.artworks.has(id)) return refusal('This artwork is not available.');
      call.member.favourites = toggled(call.member.favourites, id);
      // Read after the toggle, so the answer and the clean-up below follow the new state.
      const inWishlist = call.member.favourites.includes(id);
      if (!inWishlist) {
        // The member's own playlists hold only saved works.
        ownChannels(world, call.member.user.id, 'AC').forEach((channel) => {
          channel.artworks = channel.artworks.filter((entry) => entry.id !== id);
        });
      }
      return { inWishlist };
    },
    'POST /artworkWishlists/wishlistArtworkExistsInChannel': (call) => ({
      data: ownChannels(world, call.member.user.id, 'AC')
        .filter(({ artworks }) => artworks.some(({ id }) => id === call.id('artworkId')))
        .map(({ record }) => ({ id: record.id, name: record.name })),
    }),
    'POST /channelSubscriptions/subscribeToChannel': subscribe,
    'POST /channelSubscriptions/unsubscribeToChannel': (call) => {
      const id = call.id('channelId');
      call.member.subscriptions = call.member.subscriptions.filter((other) => other !== id);
      return { ...success('The channel was removed from your area.'), new_value: false };
    },
  };
}
