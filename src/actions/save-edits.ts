import type { ApiResponse, ServiceMessage } from '@/models/api-response';
import { mergeEdits } from '@/models/merge-edits';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';

interface Edits<Stored extends { id: unknown }, Form> {
  /** The form as it was opened, and as it is now. */
  opened: Form;
  edited: Form;
  /** The record as the service holds it now, its refusal, or nothing without an answer that can be used. */
  read: () => Promise<Stored | ServiceMessage | undefined>;
  toForm: (stored: Stored) => Form;
  merge?: (edited: Form, opened: Form, now: Form) => Form;
  /** Sends the record with all that the form holds. */
  send: (stored: Stored, form: Form) => Promise<ApiResponse | undefined>;
}

/**
 * The way in which every form saves a record: it is read again, what was changed here is put on it, and that is sent.
 * Gives what was sent, and the reply; nothing when the record couldn't be read or has gone, which the person is told.
 */
export async function saveEdits<Stored extends { id: unknown }, Form>({
  opened,
  edited,
  read,
  toForm,
  merge = mergeEdits,
  send,
}: Edits<Stored, Form>) {
  const { someErrorHappened, contentUnAvaible } = translate('alerts');
  const stored = await read();
  if (!stored) return void showShortToast(someErrorHappened);
  if (!('id' in stored)) return void systemAlert(stored.text || contentUnAvaible);
  const form = merge(edited, opened, toForm(stored));
  return { stored, form, reply: await send(stored, form) };
}
