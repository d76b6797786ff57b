/*
 * Runs `deleteDownloads` on 30 downloads in the real store, with the TV commands mocked. Each case
 * gives a rule for the ids that the TV accepts, then the expected result, the entries left and the
 * commands sent.
 */
import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import { sendCommandToDevice } from '@/api/tv-commands';
import { setCurrent, setStatus } from '@/store/remote';
import { store } from '@/store/store';

import { deleteDownloads } from './use-downloads';

jest.mock('@/actions/displays/refresh-display-status');
jest.mock('@/api/tv-commands');

const ids = Array.from({ length: 30 }, (_, index) => index + 1);

// In the last case ids 1 to 8 are accepted in two groups of four. The group 9 to 12 is refused
// entirely, which ends the loop: 12 commands, 30 - 8 = 22 left. A single refusal, as of id 7,
// stops nothing.
test.each([
  ['are all deleted, a few at a time', () => true, true, 0, 30],
  ['stay in the list if the TV refuses them', (id: number) => id !== 7, false, 1, 30],
  ['wait for another try while there is no connection', (id: number) => id < 9, false, 22, 12],
])('downloads %s', async (_, isTaken, areDeleted, left, asked) => {
  let [running, most] = [0, 0];
  jest.mocked(sendCommandToDevice).mockReset();
  jest.mocked(sendCommandToDevice).mockImplementation(async (_display, _command, data) => {
    // Keeps the peak of commands open at the same time; the await below lets them overlap.
    most = Math.max(most, (running += 1));
    await Promise.resolve();
    running -= 1;
    return isTaken(Number(data?.id));
  });
  jest.mocked(refreshDisplayStatus).mockResolvedValue(undefined);
  const downloads = ids.map((artworkID) => ({ artworkID, fileSize: 1, status: '' }));
  store.dispatch(setCurrent({ id: 5 }));
  store.dispatch(setStatus({ downloads: { downloads, storage: { totalSpace: 1, freeSpace: 1 } } }));

  expect(await deleteDownloads(ids)).toBe(areDeleted);
  expect(store.getState().remote.status.downloads?.downloads).toHaveLength(left);
  expect(sendCommandToDevice).toHaveBeenCalledTimes(asked);
  expect(most).toBeLessThan(6);
});
