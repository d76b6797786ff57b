/*
 * Checks which artcasts a new member is subscribed to, given the role and industry in the store
 * and the record that the server returns. The store is real and the API modules are mocked, so
 * each case runs the whole choice and looks only at the final call.
 */
import { readPublishedFile } from '@/api/configuration-files';
import { subscribeToChannel } from '@/api/favorites';
import { getUserData } from '@/api/own-content';
import type { User } from '@/models/member';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData, type UserData } from '@/store/user-data';

import { subscribeToOnboardingArtcasts } from './subscribe-to-onboarding-artcasts';

// Jest lifts these calls above the imports, so the code under test receives the mocks too.
jest.mock('@/api/configuration-files');
jest.mock('@/api/favorites');
jest.mock('@/api/own-content');

const FILE = {
  autoSubscriptionByIndustry: { retail: [1, 2], other: [3] },
  autoSubscriptionByRole: { collector: [4, 5] },
};

const COLLECTOR = { title: '2', url: 'me' };
const BUSINESS = { title: '5', url: 'me' };

// The store and the mocks are shared between the tests. Clearing removes recorded calls but keeps
// implementations, so the file is set anew each time.
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(reset());
  jest.mocked(readPublishedFile).mockResolvedValue(FILE);
});

// Columns: name, stored user, fields of the fresh record, expected artcasts. An undefined record
// stands for one that didn't arrive. For a business the stored industry counts and not the fresh
// one, hence [3] from `other` in the fifth case.
it.each<[string, UserData, UserData | undefined, number[] | undefined]>([
  ['a collector', COLLECTOR, {}, [4, 5]],
  ['a collector who named an industry', COLLECTOR, { industry: 'retail' }, [1, 2]],
  ['a collector whose record does not arrive', COLLECTOR, undefined, [4, 5]],
  ['a business', { ...BUSINESS, industry: 'retail' }, {}, [1, 2]],
  ['a business without an industry', BUSINESS, { industry: 'retail' }, [3]],
  ['a role that the file leaves out', { title: '4', url: 'me' }, {}, undefined],
])('%s starts with artcasts of their own', async (_, user, fresh, artcasts) => {
  store.dispatch(setUserData(user));
  jest.mocked(getUserData).mockResolvedValue(fresh && ({ id: 1, ...fresh } as User));
  await subscribeToOnboardingArtcasts();
  // Comparing the whole list of calls also proves that there was exactly one.
  expect(jest.mocked(subscribeToChannel).mock.calls).toEqual([[undefined, artcasts]]);
});

it('asks for nothing without the file', async () => {
  store.dispatch(setUserData(COLLECTOR));
  jest.mocked(readPublishedFile).mockRejectedValue(new Error('offline'));
  await subscribeToOnboardingArtcasts();
  expect(subscribeToChannel).not.toHaveBeenCalled();
});
