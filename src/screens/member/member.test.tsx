/*
 * Renders a page, swaps the member in its params and expects the second member's content.
 * Navigation, header and tabs are mocked, while the page, its context and useMemberContent are
 * real, so a channel's name travels from the answered request through to useMember.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { getArtworks, getChannels, type MemberChannels } from '@/api/member-content';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';
import { createChannel } from '@/view-models/testing/records';

import { Member } from './member';
import { useMember } from './member-context';

/**
 * Jest moves jest.mock calls above the imports and lets their factories use outer variables only
 * if the names start with mock. The params are read at each call, so the test can change data
 * between renders.
 */
const mockParams = { data: { id: 0, visible: true } };
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ key: 'Member-1' }) }));
jest.mock('@/routes/use-params', () => ({ useParams: () => mockParams }));
jest.mock('@/api/member-content');
jest.mock('@/components/lists/top-tabs/use-tab-bar');
jest.mock('@/components/lists/top-tabs/top-tabs', () => ({
  createTopTabs: () => ({ Navigator: () => <MockTabs />, Screen: () => null }),
}));
jest.mock('@/components/pages/unauth-bottom-tab', () => ({ UnauthBottomTab: () => null }));
jest.mock('./member-header', () => ({ MemberHeader: () => null }));
jest.mock('./about/about', () => ({}));
jest.mock('./content-tabs', () => ({}));

function MockTabs() {
  return useMember().artcasts.map(({ name }) => name);
}

test('a page that turns to another member shows their content', async () => {
  // Holds the resolve function of each request by member id, so the test decides when an answer
  // arrives.
  const answers: Record<number, (channels: MemberChannels) => void> = {};
  jest
    .mocked(getChannels)
    .mockImplementation((id) => new Promise((resolve) => (answers[Number(id)] = resolve)));
  jest.mocked(getArtworks).mockResolvedValue([]);
  const answer = (id: number, name: string) =>
    act(async () => answers[id]({ artcasts: [createChannel({ id, name })], catalogs: [] }));
  const page = () => (
    <Provider store={store}>
      <AppearanceProvider>
        <Member />
      </AppearanceProvider>
    </Provider>
  );

  mockParams.data = { id: 1, visible: true };
  const { rerender } = render(page());
  await answer(1, 'Dawn');
  screen.getByText('Dawn');

  // The route key stays Member-1, so only the id tells the two members apart. getByText throws if
  // the name is absent, which makes it the check.
  mockParams.data = { id: 2, visible: true };
  rerender(page());
  await answer(2, 'Dusk');
  screen.getByText('Dusk');
});
