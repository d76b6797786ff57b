import type { ServiceMessage } from '@/models/api-response';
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
const send = jest.fn(async () => ({ data: 'taken' }));
const save = (stored: Work | ServiceMessage | undefined) =>
  saveEdits({
    opened: { title: 'Sea', price: 80 },
    edited: { title: 'Sky', price: 80 },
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

test('nothing is sent without a record to put it on, and the person is told', async () => {
  jest.clearAllMocks();
  expect(await save(undefined)).toBeUndefined();
  expect(showShortToast).toHaveBeenCalledWith('Some error happened');
  expect(await save({ type: 'error', text: 'This artwork is gone.' })).toBeUndefined();
  expect(systemAlert).toHaveBeenCalledWith('This artwork is gone.');
  expect(send).not.toHaveBeenCalled();
});
