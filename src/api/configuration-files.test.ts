/*
 * Checks which copy of a published file each environment reads, and what is picked from the files
 * for a member. The environment is shared, so it goes back to production after each test.
 */
import { DEV_API, PRE_API, PROD_API, setEnv } from '@/environment/environment';
import { setUserData } from '@/store/user-data';
import { store } from '@/store/store';

import * as files from './configuration-files';
import { fakeService } from './testing/fake-service';

const service = fakeService();
const TYPED = { url: 'http://10.0.0.5:4000/', env: 'dynamic', branch: '10.0.0.5:4000' };

afterEach(() => setEnv(PROD_API));

// A typed address is none of the three environments: files with three copies then have no URL,
// while those with two use `_dev` for everything but production.
it.each([
  [PROD_API, 'discover-structure', 'my-area-structure'],
  [PRE_API, 'discover-structure_pre', 'my-area-structure_dev'],
  [DEV_API, 'discover-structure_dev', 'my-area-structure_dev'],
  [TYPED, undefined, 'my-area-structure_dev'],
])('reads the copies for %j', async (environment, inThree, inTwo) => {
  await setEnv(environment);
  const address = (name?: string) => name && `http://localhost/published/${name}.json`;
  expect(files.getDiscoverStructureURL()).toBe(address(inThree));
  expect(files.getMyAreaStructureURL()).toBe(address(inTwo));
});

it('picks what the file has for the kind of member', async () => {
  const layout = [
    { type: 'vault', visibility: true },
    { type: 'themes' },
    { type: 'catalogs', visibility: true },
  ];
  const config = {
    presets: { gallery: layout, fan: [{ type: 'themes' }] },
    roleToPreset: { artFan: 'fan', organizations: { gallery: 'gallery' } },
    texts: { signUp: { title: { en: 'For you' } } },
  };
  service.answer({ json: config });

  store.dispatch(setUserData({ title: '5', organization_type: 'GA' }));
  // `themes` has no `visibility`, so the filter drops it.
  expect(await files.getMyAreaLayout()).toEqual([layout[0], layout[2]]);
  store.dispatch(setUserData({ title: '4' }));
  // This preset exists but shows nothing, which gives an empty list. Title 1 has no preset at all,
  // so the next call rejects.
  expect(await files.getMyAreaLayout()).toEqual([]);
  store.dispatch(setUserData({ title: '1' }));
  await expect(files.getMyAreaLayout()).rejects.toThrow();

  // Still without a preset, the member gets no ids, but the heading is found under the default
  // key.
  expect(await files.getArtcastsRecommendationLayout()).toEqual({ ids: [], title: { en: 'For you' } });
  // A status of 500 rejects even though the body is a valid file.
  for (const answer of ['no reply', { status: 500, json: config }] as const) {
    service.answer(answer);
    await expect(files.getArtcastsRecommendationLayout()).rejects.toThrow();
  }
});
