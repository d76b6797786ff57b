import { act, renderHook } from '@testing-library/react';

import { useDraft } from './use-draft';

const stored = { name: 'Morning', volume: 10, brightness: 10 };

const editsIn = ({ draft, base }: Record<'draft' | 'base', typeof stored>) =>
  Object.fromEntries(
    Object.entries(draft).filter(([name, value]) => value !== base[name as keyof typeof stored]),
  );

const open = () =>
  renderHook(({ record, isSaving }) => useDraft(record, isSaving), {
    initialProps: { record: stored, isSaving: false },
  });

test('edits stay over news', () => {
  const { result, rerender } = open();
  act(() => result.current.change({ name: 'Evening' }));
  rerender({ record: { ...stored, volume: 20 }, isSaving: false });
  expect(result.current.draft).toEqual({ name: 'Evening', volume: 20, brightness: 10 });
  expect(editsIn(result.current)).toEqual({ name: 'Evening' });
});

test.each([
  ['taken', { name: 'Evening', volume: 20, brightness: 10 }, { name: 'Morning', brightness: 30 }],
  ['refused', { ...stored, volume: 20 }, { brightness: 30 }],
])('what is changed while a save is on its way stays when that is %s', (_, outcome, edits) => {
  const { result, rerender } = open();
  act(() => result.current.change({ name: 'Evening' }));
  const isDone = result.current.rememberDraft();
  rerender({ record: { ...stored, name: 'Evening' }, isSaving: true });
  expect(isDone()).toBe(true);
  // The last edit counts, even if it restores the old value.
  act(() => result.current.change({ name: 'Morning', brightness: 30 }));
  expect(isDone()).toBe(false);
  rerender({ record: outcome, isSaving: false });
  expect(editsIn(result.current)).toEqual(edits);
});

test('a refused edit goes on waiting', () => {
  const { result, rerender } = open();
  act(() => result.current.change({ name: 'Evening' }));
  rerender({ record: { ...stored, name: 'Evening' }, isSaving: true });
  rerender({ record: { ...stored, volume: 20 }, isSaving: false });
  expect(editsIn(result.current)).toEqual({ name: 'Evening' });
});
