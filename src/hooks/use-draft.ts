import isEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';

import { mergeEdits } from '@/models/merge-edits';

interface Draft<Value> {
  draft: Value;
  /** The record that it was taken from. */
  base: Value;
  /** The draft as it was when the save that is on its way began. */
  sent?: Value;
}

/** What was changed elsewhere comes in beneath the edits; once a save was taken, edits are what was changed since. */
function rebase<Value>({ draft, base, sent }: Draft<Value>, stored: Value): Draft<Value> {
  const isTaken = sent !== undefined && isEqual(mergeEdits(sent, base, stored), stored);
  return { draft: mergeEdits(draft, isTaken ? sent : base, stored), base: stored };
}

/**
 * The copy of a stored record that people edit. While `isSaving` the record shows what they have sent, and a refusal
 * takes it back: their copy waits for the outcome.
 */
export function useDraft<Value extends object>(stored: Value, isSaving = false) {
  const [state, setState] = useState<Draft<Value>>({ draft: stored, base: stored });
  const { draft, base, sent } = state;
  if (isSaving && !sent) setState({ draft, base, sent: draft });
  if (!isSaving && (sent || !isEqual(base, stored))) setState(rebase(state, stored));
  const changes = useRef(0);

  return {
    draft,
    /** The record under the edits: what doesn't differ from it may be newer by the time that the draft is saved. */
    base,
    change: (fields: Partial<Value>) => {
      changes.current++;
      setState((held) => ({ ...held, draft: { ...held.draft, ...fields } }));
    },
    /** Call this before a save: what it gives back tells afterwards whether people have left it at that. */
    rememberDraft: () => {
      const before = changes.current;
      return () => changes.current === before;
    },
  };
}
