import { fireEvent, render, screen } from '@testing-library/react';
import { type ReactElement, useState } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { PagedList } from './paged-list';
import { wholeList } from './whole-list';

interface RecycledListProps {
  data: string[];
  renderItem: (info: { item: string; index: number }) => ReactElement;
}

// Like the real list, it shows another entry in the row of one that has gone.
jest.mock('@shopify/flash-list', () => ({
  FlashList: ({ data, renderItem }: RecycledListProps) =>
    data.map((item, index) => <div key={index}>{renderItem({ item, index })}</div>),
}));

function Card({ name }: { name: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return <button aria-label={name} aria-expanded={isOpen} onClick={() => setIsOpen(true)} />;
}

const show = (...names: string[]) => (
  <Provider store={store}>
    <AppearanceProvider>
      <PagedList
        paging={wholeList(names)}
        getKey={(name) => name}
        renderItem={(name) => <Card name={name} />}
      />
    </AppearanceProvider>
  </Provider>
);

test('an open menu never becomes that of another entry', () => {
  const { rerender } = render(show('Dawn', 'Noon', 'Dusk'));
  fireEvent.click(screen.getByRole('button', { name: 'Noon' }));
  rerender(show('Dawn', 'Dusk'));
  expect(screen.getAllByRole('button')).toHaveLength(2);
  expect(screen.queryByRole('button', { expanded: true })).toBeNull();
});
