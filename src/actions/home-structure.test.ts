/*
 * Exercises how Home picks its layout, divides the featured artcasts among sections and loads
 * shared data. The network modules are mocked while the store is the real one, so most checks read
 * the state that a load leaves behind. Several tests change the store in the middle of a request,
 * because a late answer must not overwrite what happened meanwhile.
 */
import { getArtcasts } from '@/api/browsing';
import { readPublishedFile } from '@/api/configuration-files';
import { get, post } from '@/api/post';
import type { Channel } from '@/models/channel';
import { setDiscoverArtcasts, setDiscoverArtcastsLoaded } from '@/store/discover';
import { setDiscoverLayoutPresetKey } from '@/store/layouts';
import { reset, store } from '@/store/store';
import { subscribeToMember, unsubscribeFromMember } from '@/store/my-area';
import { setUserData } from '@/store/user-data';

import {
  loadCategoriesAndOwnThings,
  loadFeaturedArtcasts,
  readHomeLayout,
  shareOutArtcasts,
} from './home-structure';
import { newestLoad } from './timing/newest-load';

jest.mock('@/api/browsing');
jest.mock('@/api/configuration-files');
jest.mock('@/api/post');

const PRESETS = {
  forYou: [{ type: 'members' }],
  collect: [{ type: 'banner' }],
  trade: [{ type: 'themes-list' }],
};
/**
 * No preset is called "gone", so a role that leads to it has a key but no sections, and
 * readHomeLayout throws just as it does for a role without a key.
 */
const STRUCTURE = {
  presets: PRESETS,
  roleToPreset: {
    artFan: 'forYou',
    collector: 'collect',
    organizations: { gallery: 'trade', museum: 'gone' },
  },
  presetConfigs: { collect: { homeTabText: 'Collect' } },
};

beforeEach(() => {
  // The store is one object for the whole run, so a stored layout key or followed member would
  // otherwise leak into the next test.
  store.dispatch(reset());
  jest.mocked(readPublishedFile).mockResolvedValue(STRUCTURE);
});

describe('the layout of Home', () => {
  const ADMIN = 1;
  const BASIC = 2;

  it.each([
    ['an art fan', { title: '4' }, null, 'forYou'],
    ['a gallery', { title: '5', organization_type: 'GA' }, null, 'trade'],
    ['a member whose stored choice counts for nothing', { title: '2' }, 'forYou', 'collect'],
    ['an admin who chose', { title: '2', role_id: ADMIN }, 'forYou', 'forYou'],
    ['an admin whose choice has left the file', { title: '2', role_id: ADMIN }, 'old', 'collect'],
  ])('for %s', async (_, user, storedKey, key) => {
    // The row is spread last, so the admin rows replace the basic role.
    store.dispatch(setUserData({ role_id: BASIC, ...user }));
    store.dispatch(setDiscoverLayoutPresetKey(storedKey));
    const layout = await readHomeLayout();
    expect(layout.key).toBe(key);
    expect(layout.sections).toEqual(PRESETS[key as keyof typeof PRESETS]);
    // Only the admin rows carry a role_id, and only those who may choose a layout receive the list
    // of presets.
    expect(layout.presets).toBe('role_id' in user ? PRESETS : undefined);
  });

  it('is none for members whom the file leaves out', async () => {
    for (const user of [{ title: '3' }, { title: '5', organization_type: 'MU' }]) {
      store.dispatch(setUserData(user));
      await expect(readHomeLayout()).rejects.toThrow();
    }
  });
});

it('shares out the featured artcasts', () => {
  const type = 'featured-artcasts';
  const sections = shareOutArtcasts([
    { type },
    { type: 'banner' },
    { type, amount: 3, offset: 40 },
    { type },
  ]);
  // The first section takes 0 and moves the counter on by the default 5. The third keeps its own
  // 40, yet its amount of 3 still counts, so the last begins at 5 + 3 = 8.
  expect(sections.map(({ offset }) => offset)).toEqual([0, undefined, 40, 8]);
});

describe('the featured artcasts', () => {
  const held = [{ id: 1 }] as Channel[];
  const fresh = [{ id: 2 }] as Channel[];
  // Shared by the tests below: each call makes the loads started before it outdated.
  const startLoad = newestLoad();

  beforeEach(() => {
    store.dispatch(setUserData({ id: 7 }));
    store.dispatch(setDiscoverArtcasts(held));
    store.dispatch(setDiscoverArtcastsLoaded(false));
  });

  it('load as the first section that shows them says', async () => {
    jest.mocked(getArtcasts).mockResolvedValue(fresh);
    const sections = [{ type: 'members' }, { type: 'chief-carousel', limit: 30 }, { type: 'featured-items' }];
    await loadFeaturedArtcasts(sections, startLoad());
    // The chief carousel comes before the other featured section, so its limit of 30 wins. It
    // names no load or artworksLimit, hence the defaults 2 and 0.
    expect(jest.mocked(getArtcasts).mock.calls).toEqual([[30, 0, 2, 0]]);
    expect(store.getState().discover).toEqual({ artcasts: fresh, artcastsLoaded: true });
  });

  it('stay, ready to be pressed, when nothing new comes', async () => {
    jest.mocked(getArtcasts).mockResolvedValue([]);
    await loadFeaturedArtcasts([{ type: 'featured-items' }], startLoad());
    expect(store.getState().discover).toEqual({ artcasts: held, artcastsLoaded: true });

    // Lowered again to show that a layout without any featured section raises the flag too, though
    // it requests nothing.
    store.dispatch(setDiscoverArtcastsLoaded(false));
    await loadFeaturedArtcasts([{ type: 'members' }], startLoad());
    expect(store.getState().discover).toEqual({ artcasts: held, artcastsLoaded: true });
  });

  it.each([
    ['a newer load', () => startLoad()],
    ['the next person', () => store.dispatch(setUserData({ id: 8 }))],
  ])('give way to %s', async (_, overtake) => {
    // Overtaking happens inside the request, after startLoad has noted its number and person 7.
    // The check that follows the answer then fails, so neither the artcasts nor the flag is
    // written.
    jest.mocked(getArtcasts).mockImplementation(async () => {
      overtake();
      return fresh;
    });
    await loadFeaturedArtcasts([{ type: 'featured-items' }], startLoad());
    expect(store.getState().discover).toEqual({ artcasts: held, artcastsLoaded: false });
  });
});

it('keeps whom people follow and unfollow while Home loads', async () => {
  const member = (id: number) => ({ id, url: `m${id}`, display_name: `M${id}` });
  const ids = () => store.getState().myArea.subscribedMembers.map(({ id }) => id);
  [2, 1].forEach((id) => store.dispatch(subscribeToMember(member(id))));
  let sendFollowings!: (reply: object) => void;
  let sendCategories!: () => void;
  // Held open by hand, so that the test decides which reply arrives first and what people do in
  // between.
  jest.mocked(get).mockReturnValue(new Promise<never>((resolve) => (sendFollowings = resolve as never)));
  jest.mocked(post).mockReturnValue(new Promise<never>((resolve) => (sendCategories = resolve as never)));

  const load = loadCategoriesAndOwnThings(() => true);
  store.dispatch(subscribeToMember(member(3)));
  store.dispatch(unsubscribeFromMember(1));
  // This reply still lists 1 and lacks 3, as if read before both changes. Storing it must neither
  // bring 1 back nor drop 3.
  sendFollowings({ data: [1, 2].map(member) });
  // Lets the load store the followings while the categories are still pending.
  await new Promise(process.nextTick);
  expect(ids()).toEqual([3, 2]);
  // Followed after the followings were stored, so 4 would vanish if the load wrote that list only
  // once all replies were in.
  store.dispatch(subscribeToMember(member(4)));
  sendCategories();
  await load;
  expect(ids()).toEqual([4, 3, 2]);
});
