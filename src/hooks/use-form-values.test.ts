import { renderHook } from '@testing-library/react';

import { useFormValues } from './use-form-values';

test('a value that was set back after a save without a reply can be saved again', () => {
  const opened = { title: 'Sea', price: 80 };
  const changed = (...bases: (typeof opened)[]) =>
    renderHook(() => useFormValues(bases)).result.current.changed;
  expect(changed(opened)).toEqual([]);
  expect(changed(opened, { title: 'Sea', price: 8 })).toEqual(['price']);
});
