/*
 * Checks, for the two rows that load something before they open a page, that closing the menu
 * cancels the load even if the menu is opened again. Requests are mocked and answered by hand, so
 * an outdated answer can arrive after a newer press.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { getArtworkData, getMemberOrRefusal } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { Member } from '@/models/member';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { useRowActions } from './use-row-actions';

jest.mock('@/api/content');

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

it.each([
  ['edit', 'EditArtwork'],
  ['artistPage', 'Member'],
] as const)(
  'opens what "%s" was pressed for last, and nothing for a menu that was closed',
  async (row, page) => {
    // Index 0 belongs to the press that gets cancelled, index 1 to the press after reopening. Both
    // mocks fill the same list, so the same steps serve either row.
    const answers: (() => void)[] = [];
    function answerLater<Answer>(answer: Answer) {
      return new Promise<Answer>((resolve) => answers.push(() => resolve(answer)));
    }
    jest.mocked(getArtworkData).mockImplementation(() => answerLater<Artwork>(createArtwork()));
    jest.mocked(getMemberOrRefusal).mockImplementation(() => answerLater({ id: 1, visible: true } as Member));
    const push = jest.spyOn(NavigationService, 'push').mockReset();
    const onClose = jest.fn();
    const work = createArtwork({ uploader: { user_id: 1, display_name: 'Ada', url: 'ada' } });

    const { result, rerender } = renderHook(
      (isOpen: boolean) => useRowActions({ isOpen, onClose, awInfo: work }, work, jest.fn(), jest.fn()),
      { initialProps: true, wrapper },
    );
    // `void` drops the action's promise. It stays pending until an answer is given below, so
    // waiting for it here would block the test.
    const press = () => act(async () => void result.current.actions[row]());
    await press();
    expect(result.current.loadingRow).toBe(row);
    // Closing clears the loading mark and makes the first press outdated; opening again must not
    // revive it.
    rerender(false);
    rerender(true);
    expect(result.current.loadingRow).toBeUndefined();
    await press();

    await act(async () => answers[0]());
    expect(push).not.toHaveBeenCalled();
    expect(onClose).not.toHaveBeenCalled();
    // The outdated answer must leave the mark of the second press alone.
    expect(result.current.loadingRow).toBe(row);
    await act(async () => answers[1]());
    expect(push.mock.calls.map(([name]) => name)).toEqual([page]);
    expect(onClose).toHaveBeenCalledTimes(1);
  },
);
