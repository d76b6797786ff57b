/*
 * Fills the accounts' lists after members, works and channels exist. furnishMembers draws them at
 * random from what is public, with long lists, playlists and sets for members 1, 2, 4 and 5 and
 * short lists for the others. furnishRareLists then writes fixed cases over some of these results,
 * so it must run second. Both change the accounts, channels and sets of the world in place.
 */
import type { World } from './world';
import type { Random } from './random';
import { OWNED_TOKEN } from './artworks';
import { createChannel, PREVIEW_FILM } from './channels';
import { ownChannels } from './find';
import { withAll } from './lists';
import { daysAgo } from './members';

const PLAYLISTS = ['Dinner light', 'For the hallway', 'Rainy Sunday'];

/** Gives the demo members the lists of people who have used the app for a year, and the others a few. */
export function furnishMembers(random: Random, world: World) {
  const { accounts, artworks, channels, sets } = world;
  const shown = [...artworks.values()].filter(({ record }) => record.visible && record.status === 'READY');
  // Taken before the loop adds playlists, so nobody is subscribed to a playlist made below.
  const shownChannels = [...channels.values()].filter(({ record }) => record.visible);
  // Only generated members are followed, not the demo ones.
  const members = [...accounts.values()].filter(({ user }) => user.id > 10);

  accounts.forEach((account) => {
    const { user } = account;
    if (user.id === 3) return;
    // Member 6 is above this limit and gets the short lists.
    const isDemo = user.id <= 5;
    const foreign = shown.filter(({ record }) => record.uploader.user_id !== user.id);
    // Draws ids of works that others uploaded, fewer than count when not enough of them fit. Each
    // call draws afresh, so one work can land in several lists.
    const take = (count: number, isFit: (record: (typeof foreign)[0]['record']) => boolean = () => true) =>
      random
        .some(
          foreign.filter(({ record }) => isFit(record)),
          count,
        )
        .map(({ record }) => record.id);

    account.favourites = take(isDemo ? 36 : 4);
    account.subscriptions = random
      .some(
        shownChannels.filter(({ record }) => record.creator.user_id !== user.id),
        isDemo ? 16 : 3,
      )
      .map(({ record }) => record.id);
    account.following = random.some(members, isDemo ? 14 : 3).map((member) => member.user.id);
    account.themes = random.some(world.themes, isDemo ? 5 : 2).map(({ id }) => id);
    // From here on only members 1, 2, 4 and 5 are left.
    if (!isDemo) return;

    const isForSale = ({ sale_type }: { sale_type?: string }) => sale_type === 'SRB';
    account.collected = take(12, ({ sale_type }) => sale_type === 'FRE');
    account.purchased = take(9, isForSale);
    // withAll adds the id only if the draw did not already include it.
    if (user.id === 1) account.purchased = withAll(account.purchased, [OWNED_TOKEN]);
    account.transferred = take(5, isForSale);
    account.consigned = take(4, isForSale);
    account.loaned = take(3, isForSale);
    account.rented = take(3, isForSale);
    // Oldest first.
    account.credits = [
      { created: daysAgo(120), price: 100 },
      { created: daysAgo(41), price: 50 },
      { created: daysAgo(40), price: -45 },
      { created: daysAgo(11), price: 100 },
      { created: daysAgo(3), price: -12 },
    ];

    // Each playlist takes an id from the shared counter and between 4 and 11 works.
    PLAYLISTS.forEach((name) => {
      const channel = createChannel({
        id: world.newId(),
        name,
        type: 'AC',
        owner: user,
        artworks: take(random.whole(4, 11)),
      });
      channels.set(channel.record.id, channel);
    });
    // Works in a member's own playlists are also favourites.
    const inPlaylists = ownChannels(world, user.id, 'AC').flatMap((channel) => channel.artworks);
    // Playlists may overlap; withAll keeps a repeated id once and puts new ones before the drawn
    // favourites.
    account.favourites = withAll(
      account.favourites,
      inPlaylists.map(({ id }) => id),
    );
    const own = shown
      .filter(({ record }) => record.uploader.user_id === user.id)
      .map(({ record }) => record.id);
    const ownSets = [
      { name: 'Studies', artworks: own.slice(0, 5) },
      { name: 'Bought in Oslo', artworks: account.purchased.slice(0, 4) },
    ];
    // A member without public works of their own gets no "Studies" set.
    ownSets
      .filter((set) => set.artworks.length)
      .forEach((set) => {
        const id = world.newId();
        sets.set(id, { id, owner: user.id, ...set });
      });
  });
}

const GALLERY = 'harbour-light-gallery';
/** Its owner sells for the artists, so that its works can be bought and borrowed there. */
const LENDING_CATALOGUE = 3022;

/**
 * Lists that only few members have. Runs last and uses no random values, so that the rest of the world stays the same.
 */
export function furnishRareLists({ accounts, artworks, channels, sets }: World) {
  const people = [...accounts.values()];
  // By position: the first account and the fourth, whose id is 4.
  const [noa, , , editors] = people;
  // Runs before furnishRareMembers adds its account, so these are the last 20 of createMembers.
  editors.following = people.slice(-20).map(({ user }) => user.id);

  const gallery = people.find(({ user }) => user.url === GALLERY);
  if (gallery) gallery.consigned = [...artworks.keys()].slice(10, 18);

  const lending = channels.get(LENDING_CATALOGUE);
  const lender = lending && accounts.get(lending.record.creator.user_id);
  // Replaces the consigned list, so the lender holds exactly the works of this catalogue.
  if (lender) lender.consigned = lending.artworks.map(({ id }) => id);

  const film = artworks.get(PREVIEW_FILM);
  // Without the film, the values go to a throwaway object and nothing changes.
  Object.assign(film?.record ?? {}, { sale_type: 'SRB', price: 80, total_copies: 10 });

  // Unlike the sets above, this also takes works that are hidden or not ready.
  const own = [...artworks.values()].filter(({ record }) => record.uploader.user_id === noa.user.id);
  const filed = [
    { name: 'Stairwells', artworks: own.slice(0, 3).map(({ record }) => record.id) },
    { name: 'For the sauna', artworks: noa.collected.slice(-3) },
  ];
  filed.forEach((set, index) => {
    // Fixed ids leave the counter alone, so later calls of newId give the same numbers.
    const id = 8001 + index;
    sets.set(id, { id, owner: noa.user.id, isOnlyPlace: true, ...set });
  });
}
