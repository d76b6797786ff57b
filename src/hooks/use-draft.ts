import isEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';

import { mergeEdits } from '@/models/merge-edits';

interface Draft<Value> {
  draft: Value;
  /** The record that the draft is based on. */
  base: Value;
  /** The draft at the time when the running save began. */
  sent?: Value;
}

/**
 * Merges changes from elsewhere beneath the edits. After a successful save, only changes since then count as edits.
 */
function rebase<Value>({ draft, base, sent }: Draft<Value>, stored: Value): Draft<Value> {
  const isTaken = sent !== undefined && isEqual(mergeEdits(sent, base, stored), stored);
  return { draft: mergeEdits(draft, isTaken ? sent : base, stored), base: stored };
}

/**
 * An editable copy of a stored record. While `isSaving`, the record already shows the sent values, and a failed
 * save reverts it: the copy isn't updated until the save has ended.
 */
export function useDraft<Value extends object>(stored: Value, isSaving = false) {
  const [state, setState] = useState<Draft<Value>>({ draft: stored, base: stored });
  const { draft, base, sent } = state;
  if (isSaving && !sent) setState({ draft, base, sent: draft });
  if (!isSaving && (sent || !isEqual(base, stored))) setState(rebase(state, stored));
  const changes = useRef(0);

  return {
    draft,
    /** The record without the edits. Equal fields may have newer values by the time the draft is saved. */
    base,
    change: (fields: Partial<Value>) => {
      changes.current++;
      setState((held) => ({ ...held, draft: { ...held.draft, ...fields } }));
    },
    /** Call this before a save: the returned function tells whether the draft has stayed the same since. */
    rememberDraft: () => {
      const before = changes.current;
      return () => changes.current === before;
    },
  };
}
