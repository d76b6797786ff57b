import { fireEvent, render, screen } from '@testing-library/react';
import { createPortal } from 'react-dom';

import { AppearanceProvider } from '@/theme/appearance';

import { PullToRefresh } from './pull-to-refresh';

test.each([
  ['a work', 1],
  ['its handle', 0],
  ['its menu', 0],
])('a pull on %s refreshes the list %i times', async (name, refreshes) => {
  // jsdom computes no `touch-action`.
  jest.spyOn(window, 'getComputedStyle').mockImplementation((element) => (element as HTMLElement).style);
  const onRefresh = jest.fn();
  render(
    <PullToRefresh refreshing={false} onRefresh={onRefresh}>
      <main>
        <button>a work</button>
        <div style={{ touchAction: 'none' }}>
          <button>its handle</button>
        </div>
        {createPortal(<button>its menu</button>, document.body)}
      </main>
    </PullToRefresh>,
    { wrapper: AppearanceProvider },
  );
  const touched = await screen.findByText(name);
  const at = (pageY: number) => {
    const touches = [{ identifier: 0, pageX: 0, pageY }];
    return { touches, changedTouches: touches };
  };
  fireEvent.touchStart(touched, at(0));
  fireEvent.touchMove(touched, at(100));
  fireEvent.touchEnd(touched, { ...at(100), touches: [] });
  expect(onRefresh).toHaveBeenCalledTimes(refreshes);
});
