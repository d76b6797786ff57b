import { isReply } from '@/api/reply';
import type { ApiResponse, ServiceMessage } from '@/models/api-response';
import { mergeEdits } from '@/models/merge-edits';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';

interface Edits<Stored extends { id: unknown }, Form> {
  edited: Form;
  /**
   * The form's values when it was opened and at each save without a reply: the service may hold any of them. What
   * differs from one of them was changed here.
   */
  bases: Form[];
  setBases: (bases: Form[]) => void;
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
  edited,
  bases,
  setBases,
  read,
  toForm,
  merge = mergeEdits,
  send,
}: Edits<Stored, Form>) {
  const { someErrorHappened, contentUnAvaible } = translate('alerts');
  const stored = await read();
  if (!stored) return void showShortToast(someErrorHappened);
  if (!('id' in stored)) return void systemAlert(stored.text || contentUnAvaible);
  const form = bases.reduce((now, base) => merge(edited, base, now), toForm(stored));
  const reply = await send(stored, form);
  if (!isReply(reply)) setBases([...bases, edited]);
  return { stored, form, reply };
}
