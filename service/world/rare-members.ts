import { createChannel } from './channels';
import { ownArtworks } from './find';
import { createAccount } from './members';
import type { World } from './world';

/** Yara Oduya, who also has a public work that is still being prepared. */
const ARTIST = 48;

/**
 * Rare kinds of members: an artist who also curates, an art fan with playlists, and an organisation with a type of its
 * own. Runs last and uses no random values, like the rare lists.
 */
export function furnishRareMembers(world: World) {
  const { accounts, artworks, channels } = world;
  const fan = [...accounts.values()].find(({ user }) => user.id > 10 && user.titles[0] === '4');
  const artist = accounts.get(ARTIST);
  if (!fan || !artist) throw new Error('The first members have changed');

  const own = ownArtworks(world, ARTIST).map(({ record }) => record.id);
  const all = [...artworks.keys()];
  const make = (owner: typeof fan, type: 'AC' | 'CT', name: string, works: number[]) => {
    const id = world.newId();
    channels.set(id, createChannel({ id, name, type, owner: owner.user, artworks: works }));
  };
  make(artist, 'AC', 'Salt on the Lens', own.slice(2, 7));
  make(artist, 'AC', 'Before the Ferry', [...own.slice(6, 8), ...all.slice(40, 44)]);
  make(artist, 'CT', 'Small Prints, Tall Walls', own.slice(3, 9));
  make(fan, 'AC', 'Sunday, Curtains Drawn', all.slice(60, 66));
  make(fan, 'AC', 'While the Kettle Boils', all.slice(72, 77));

  const lighthouse = createAccount(
    {
      id: 100,
      email: 'keepers-of-skarven@members.orvo.test',
      display_name: 'Keepers of Skarven',
      titles: ['5'],
      organization_type: 'OT',
      organization_type_other: 'Lighthouse',
      country: 'Norway',
      about: 'Four screens, one lamp, and weather.',
    },
    artist.password,
  );
  accounts.set(lighthouse.user.id, lighthouse);
}
