import { render } from '@testing-library/react';

import { Text } from './text';

test('a line without the room for it all loses its middle, and can still be read whole', () => {
  // Each letter is ten wide.
  Object.defineProperties(HTMLElement.prototype, {
    clientWidth: { configurable: true, get: () => 120 },
    scrollWidth: {
      configurable: true,
      get(this: HTMLElement) {
        return (this.textContent?.length ?? 0) * 10;
      },
    },
  });
  const show = (name: string) => (
    <Text numberOfLines={1} ellipsizeMode="middle">
      {name}
    </Text>
  );
  const { container, rerender } = render(show('Living Room on the second floor'));
  const parts = () => Array.from(container.querySelectorAll('span'), ({ textContent }) => textContent);
  expect(parts()).toEqual(['Living Room on the second', ' floor']);
  rerender(show('Living Room'));
  expect(parts()).toEqual([]);
  expect(container.textContent).toBe('Living Room');
});
