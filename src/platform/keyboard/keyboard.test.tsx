import { act, renderHook } from '@testing-library/react';

import { useIsTyping } from './index';

test.each([
  ['text', true],
  ['range', false],
])('whoever has the focus in an input of the type "%s" is typing: %s', (type, isTyping) => {
  const { result } = renderHook(useIsTyping);
  const input = document.body.appendChild(Object.assign(document.createElement('input'), { type }));
  act(() => input.focus());
  expect(result.current).toBe(isTyping);
});
