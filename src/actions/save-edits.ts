import type { ApiResponse, ServiceMessage } from '@/models/api-response';
import { mergeEdits } from '@/models/merge-edits';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';

interface Edits<Stored extends { id: unknown }, Form> {
  /** The form's values when it was opened, and now. */
  opened: Form;
  edited: Form;
  /**
   * Reads the current record; returns the service's error message if it refuses, and undefined if the request fails.
   */
  read: () => Promise<Stored | ServiceMessage | undefined>;
  toForm: (stored: Stored) => Form;
  merge?: (edited: Form, opened: Form, now: Form) => Form;
  /** Saves the record with the form's values. */
  send: (stored: Stored, form: Form) => Promise<ApiResponse | undefined>;
}

/**
 * Used by every form to save a record: reads the record again, applies the user's changes to it, and sends that.
 * Returns what was sent and the response. If the record can't be read or no longer exists, shows a message and
 * returns undefined.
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
