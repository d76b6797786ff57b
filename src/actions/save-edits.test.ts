import type { ApiResponse, ServiceMessage } from '@/models/api-response';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';

import { saveEdits } from './save-edits';

jest.mock('@/platform/short-toast');
jest.mock('@/platform/system-alert');

interface Work {
  id: number;
  title: string;
  price: number;
}
const send = jest.fn(async (): Promise<ApiResponse | undefined> => ({ data: 'taken' }));
const setBases = jest.fn();
const save = (
  stored: Work | ServiceMessage | undefined,
  edited = { title: 'Sky', price: 80 },
  bases = [{ title: 'Sea', price: 80 }],
) =>
  saveEdits({
    edited,
    bases,
    setBases,
    read: async () => stored,
    toForm: ({ title, price }: Work) => ({ title, price }),
    send,
  });

test('an edit is put on the newest record', async () => {
  const stored = { id: 7, title: 'Sea', price: 1500 };
  const form = { title: 'Sky', price: 1500 };
  expect(await save(stored)).toEqual({ stored, form, reply: { data: 'taken' } });
  expect(send).toHaveBeenCalledWith(stored, form);
});

test('a save without a reply may have arrived or not: the next one sends what was changed in either', async () => {
  const opened = { title: 'Sea', price: 80 };
  const tried = { title: 'Sea', price: 8 };
  send.mockResolvedValueOnce(undefined);
  await save({ id: 7, ...opened }, tried, [opened]);
  expect(setBases).toHaveBeenCalledWith([opened, tried]);

  for (const edited of [opened, tried]) {
    for (const stored of [opened, tried]) {
      // The title was changed on another device.
      const reply = await save({ id: 7, ...stored, title: 'Dusk' }, edited, [opened, tried]);
      expect(reply?.form).toEqual({ title: 'Dusk', price: edited.price });
    }
  }
});

test('nothing is sent without a record to put it on, and the person is told', async () => {
  jest.clearAllMocks();
  expect(await save(undefined)).toBeUndefined();
  expect(showShortToast).toHaveBeenCalledWith('Some error happened');
  expect(await save({ type: 'error', text: 'This artwork is gone.' })).toBeUndefined();
  expect(systemAlert).toHaveBeenCalledWith('This artwork is gone.');
  expect(send).not.toHaveBeenCalled();
});
