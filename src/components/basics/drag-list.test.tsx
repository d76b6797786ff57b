import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { type ReorderableListReorderEvent, reorderItems } from 'react-native-reorderable-list';

import { AppearanceProvider } from '@/theme/appearance';

import { DragHandle } from './drag-handle';
import { DragList } from './drag-list';

Element.prototype.scrollIntoView = jest.fn();

const onReorder = jest.fn<void, [ReorderableListReorderEvent]>();
const LAST_RENDERED = 9;

function Works() {
  const [works, setWorks] = useState(['Today', ...Array.from({ length: 99 }, (_, index) => `${index + 1}`)]);
  return (
    <DragList
      data={works}
      keyExtractor={(work) => work}
      renderItem={({ item }) => (item === 'Today' ? <p>Today</p> : <DragHandle label={item} />)}
      headingOf={(work) => (work === 'Today' ? work : undefined)}
      initialNumToRender={LAST_RENDERED + 1}
      onReorder={({ from, to }) => {
        onReorder({ from, to });
        setWorks(reorderItems(works, from, to));
      }}
    />
  );
}

const order = () => screen.getAllByRole('button').map((handle) => handle.getAttribute('aria-label'));

test('a held arrow key moves a row on, at most to the end of what is rendered, and saves it once', () => {
  render(
    <AppearanceProvider>
      <Works />
    </AppearanceProvider>,
  );
  const press = (key: string, times: number) => {
    for (let count = 0; count < times; count += 1) fireEvent.keyDown(document.activeElement!, { key });
  };
  screen.getByRole('button', { name: '2' }).focus();

  press('ArrowDown', 3);
  expect(order().slice(0, 5)).toEqual(['1', '3', '4', '5', '2']);
  expect(onReorder).not.toHaveBeenCalled();
  press('ArrowDown', 30);
  expect(document.activeElement).toBe(screen.getByRole('button', { name: '2' }));
  fireEvent.keyUp(document.activeElement!, { key: 'ArrowDown' });
  expect(onReorder.mock.calls).toEqual([[{ from: 2, to: LAST_RENDERED }]]);
  expect(order().at(-1)).toBe('2');

  // Never above the first heading.
  press('ArrowUp', 30);
  fireEvent.blur(document.activeElement!);
  expect(onReorder).toHaveBeenLastCalledWith({ from: LAST_RENDERED, to: 1 });
  expect(order()[0]).toBe('2');
});
