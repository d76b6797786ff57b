/*
 * Runs goToAWEdit against a fake service that returns the work with one field changed. The spied
 * push and the mocked toast tell whether the editor opened or the record was refused.
 */
import { fakeService } from '@/api/testing/fake-service';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';

import { goToAWEdit } from './go-to-artwork';

jest.mock('@/platform/short-toast');

const work = { id: 5, title: 'Dawn', visible: true, tags: [{ text: 'sea' }, { text: 'sky' }] };

test('a work opens for changes only when nothing of it would get lost by saving', async () => {
  const service = fakeService();
  const push = jest.spyOn(NavigationService, 'push');
  const edit = async (changes: object) => {
    // The work passed in stays whole, so a refusal can only come from the loaded record.
    service.answer({ json: { data: { ...work, ...changes } } });
    await goToAWEdit(work as never, {}, () => true);
  };
  await edit({ tags: [null, { text: 'sky' }] });
  await edit({ visible: null });
  expect(push).not.toHaveBeenCalled();
  expect(showShortToast).toHaveBeenCalledTimes(2);

  await edit({});
  expect(push).toHaveBeenCalledWith(
    'EditArtwork',
    expect.objectContaining({ data: expect.objectContaining(work) }),
  );
});
