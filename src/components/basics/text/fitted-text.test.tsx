import { act, render, screen } from '@testing-library/react';

import { Text } from './text';

const FONT_SIZE = 20;
const fontSize = (text: HTMLElement) => parseFloat(text.style.fontSize) || FONT_SIZE;

let place = 100;
let resize: () => void;

beforeEach(() => {
  window.ResizeObserver = class {
    constructor(callback: ResizeObserverCallback) {
      resize = () => callback([], this);
    }
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  // Each letter is half as wide as it is high.
  Object.defineProperties(HTMLElement.prototype, {
    clientWidth: { configurable: true, get: () => place },
    scrollWidth: {
      configurable: true,
      get(this: HTMLElement) {
        return ((this.textContent?.length ?? 0) * fontSize(this)) / 2;
      },
    },
  });
});

test('a text shrinks until it fits its place, and no further than the place asks for', () => {
  const show = (text: string) => (
    <Text numberOfLines={1} adjustsFontSizeToFit style={{ fontSize: FONT_SIZE }}>
      {text}
    </Text>
  );
  const { rerender } = render(show('ten letter'));
  const size = (text: string) => fontSize(screen.getByText(text));
  expect(size('ten letter')).toBe(20);
  rerender(show('twelve lette'));
  expect(size('twelve lette')).toBeCloseTo(16);

  place = 110;
  act(() => resize());
  expect(size('twelve lette')).toBeCloseTo(18);
  place = 80;
  act(() => resize());
  expect(size('twelve lette')).toBeCloseTo(13);
  rerender(show('short'));
  expect(size('short')).toBe(20);
});
