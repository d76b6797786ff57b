/*
 * Drives the certificate button through the real store and the real modals. `show` renders the
 * button with its providers, `open` presses it, and the tests then read the certificate from the
 * screen. The cases cover a choice of editions, a single edition, a token, and pages where the
 * button or the modal must be absent.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { Artwork } from '@/models/artwork';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { AppearanceProvider } from '@/theme/appearance';
import { createArtwork } from '@/view-models/testing/records';

import { CertificateButton } from './certificate-button';

const metrics = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const edition = (edition_number: number) => ({
  id: edition_number,
  edition_number,
  serial_number: `S-${edition_number}`,
  modified: '2021-09-05 10:30:00',
});
const editions = [edition(2), edition(5)];

/**
 * The defaults describe the ordinary case, a vault work on the current page. Each call adds
 * another tree to the document and doesn't replace an earlier one.
 */
function show(data: Partial<Artwork>, isFromVault = true, isActive = true) {
  render(
    <Provider store={store}>
      <AppearanceProvider>
        <SafeAreaProvider initialMetrics={metrics}>
          <CertificateButton data={createArtwork(data)} isFromVault={isFromVault} isActive={isActive} />
        </SafeAreaProvider>
      </AppearanceProvider>
    </Provider>,
  );
}
/**
 * `getByRole` throws unless exactly one button has this name, so a press also proves that the
 * button is there.
 */
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const open = () => press('Certificate of Authenticity');

// The store outlives a test, and some tests end with their modal still open. The reset keeps that
// from reaching the next one; the name has to be set after it.
beforeEach(() => {
  store.dispatch(reset());
  store.dispatch(setUserData({ first_name: 'Noa', last_name: 'Lind' }));
});

it('certifies the edition that the person chooses, or their only one', () => {
  show({ editions, extra_metadata: { artists_proof: 3 } });
  open();
  // With two editions, the modal first asks which one. The choice of 5 then shows in both `5 / 10
  // + 3 AP` and the serial number `S-5`.
  fireEvent.click(screen.getByRole('radio', { name: 'Edition #5 / 10' }));
  for (const text of ['Noa Lind', 'Dawn, 2021', 'Sept 05, 2021', '5 / 10 + 3 AP', 'S-5']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  press('Close');
  expect(store.getState().modals.openedModal).toBeNull();
});

it('opens a single edition at once', () => {
  show({ editions: [edition(2)] });
  open();
  expect(screen.getByText('2 / 10')).toBeTruthy();
});

it('shows what the chain knows of a token', () => {
  const nft_data = { is_owner: true, owner_address: '0xowner', metadata_link: 'ipfs-id' };
  show({ entity_type: 'nft', nft_data, created: '2021-12-31 00:00:00' });
  open();
  expect(screen.getByText('0xowner')).toBeTruthy();
  expect(screen.getByText('Dec 31, 2021')).toBeTruthy();
  // The link in the data isn't enough to bring up this label.
  expect(screen.queryByText('View Metadata')).toBeNull();
});

it('belongs to the vault, and to the page in front', () => {
  show({ editions }, false);
  expect(screen.queryByRole('button')).toBeNull();
  // The first tree rendered nothing, so `open` still finds a single button. It can be pressed on a
  // page that isn't current, but no modal is rendered there and the choice of editions never
  // appears.
  show({ editions }, true, false);
  open();
  expect(screen.queryByRole('radio')).toBeNull();
});
