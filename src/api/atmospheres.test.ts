/*
 * Checks which atmospheres `getAtmospheres` picks for a member or an industry, and which artcasts
 * it attaches. The published files and the channel lookup are mocked but the store is real, so
 * each case sets the user data before it calls.
 */
import type { Channel } from '@/models/channel';
import { reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { getAtmospheres } from './atmospheres';
import { readPublishedFile } from './configuration-files';
import { getChannelsData } from './content';

jest.mock('./configuration-files');
jest.mock('./content');

const atmosphere = (id: number, ...artcasts: number[]) => ({ id, title: `Atmosphere ${id}`, artcasts });
/**
 * The retail ids run against the order of the atmospheres, so the expected `[1, 3]` shows that the
 * order of the atmospheres' file wins.
 */
const CHOICE = { byIndustry: { retail: [3, 1], other: [2] }, byRole: { collector: [3, 2, 1] } };

beforeEach(() => {
  store.dispatch(reset());
  // Answers are queued in the order in which `read` asks: atmospheres first, then the choice.
  jest
    .mocked(readPublishedFile)
    .mockResolvedValueOnce({ data: [atmosphere(1, 11, 12), atmosphere(2, 21), atmosphere(3, 31)] })
    .mockResolvedValueOnce(CHOICE);
  // Artcast 12 is never found, so atmosphere 1 ends up with 11 alone.
  jest
    .mocked(getChannelsData)
    .mockImplementation(async (ids) => ids.filter((id) => id !== 12).map((id) => ({ id }) as Channel));
});

it.each([
  ['a collector', { title: '2' }, undefined, undefined, [1, 2, 3]],
  ['a collector, the first two', { title: '2' }, 2, undefined, [1, 2]],
  ['a gallery without an industry', { title: '5' }, undefined, undefined, [2]],
  ['a shop', { title: '5', industry: 'retail' }, undefined, undefined, [1, 3]],
  ['a collector who looks at an industry', { title: '2' }, undefined, 'retail', [1, 3]],
  ['a role that the file leaves out', { title: '4' }, undefined, undefined, undefined],
])('suit %s', async (_, user, limit, industry, ids) => {
  store.dispatch(setUserData(user));
  const atmospheres = await getAtmospheres(limit, industry);
  expect(atmospheres?.map(({ id }) => id)).toEqual(ids);
});

it('come with the artcasts that could be loaded', async () => {
  store.dispatch(setUserData({ title: '2' }));
  expect((await getAtmospheres(1))?.[0].artcasts).toEqual([{ id: 11 }]);
});
