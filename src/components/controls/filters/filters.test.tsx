import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { logChangeFilter } from '@/messaging/analytics/search-events';
import type { FilterChip } from '@/models/my-area-filters';
import { NavigationService } from '@/routes/navigation-service';
import { AppearanceProvider } from '@/theme/appearance';

import { Filters } from './filters';

jest.mock('@/messaging/analytics/search-events');

const CHIPS: FilterChip[] = [
  { key: 'sets', label: 'Sets' },
  {
    key: 'artworks',
    label: 'Artworks',
    data: [
      { key: 'own', label: 'Own' },
      { key: 'bought', label: 'Bought' },
    ],
  },
  { key: 'artists', label: 'Artists' },
];

function List({ withCollapsing }: { withCollapsing?: boolean }) {
  const [selected, setSelected] = useState<FilterChip | null>(null);
  return (
    <AppearanceProvider>
      <Filters
        data={CHIPS}
        type="Artworks"
        selectedFilter={selected}
        setSelectedFilter={setSelected}
        withCollapsing={withCollapsing}
      />
    </AppearanceProvider>
  );
}

const shown = () => screen.getAllByRole('button').map((chip) => chip.getAttribute('aria-label'));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/** Selects a filter itself, as a list does after an upload. */
function ChoosingList() {
  const [selected, setSelected] = useState<FilterChip | null>(null);
  return (
    <AppearanceProvider>
      <button onClick={() => setSelected(CHIPS[0])}>Upload</button>
      <Filters data={CHIPS} selectedFilter={selected} setSelectedFilter={setSelected} />
    </AppearanceProvider>
  );
}

beforeAll(() => {
  HTMLElement.prototype.scroll = () => {};
});

test('one choice remains, and there is always a way back', () => {
  render(<List />);
  expect(shown()).toEqual(['All', 'Sets', 'Artworks', 'Artists']);
  press('Sets');
  expect(shown()).toEqual(['Sets']);
  press('Sets');
  press('Artworks');
  expect(shown()).toEqual(['Artworks', 'Own', 'Bought']);
  press('Own');
  expect(shown()).toEqual(['Artworks', 'Own']);
  press('Artworks');
  expect(shown()).toEqual(['All', 'Sets', 'Artworks', 'Artists']);
  expect(jest.mocked(logChangeFilter).mock.calls).toEqual([
    ['Artworks', 'All', 'Sets'],
    ['Artworks', 'Sets', 'All'],
    ['Artworks', 'All', 'Own'],
  ]);
});

test('artists are searched for; a row that doesn’t collapse keeps all its chips', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  render(<List withCollapsing={false} />);
  press('Artists');
  expect(navigate).toHaveBeenCalledWith('SearchByUserContent', {
    context: undefined,
    selectFilter: 'artists',
  });
  press('Artworks');
  expect(shown()).toEqual(['Sets', 'Artworks', 'Own', 'Bought', 'Artists']);
});

test('a chip that the screen chose leaves no other group open behind it', () => {
  render(<ChoosingList />);
  press('Artworks');
  press('Own');
  fireEvent.click(screen.getByText('Upload'));
  press('Sets');
  expect(shown()).toEqual(expect.arrayContaining(['All', 'Sets', 'Artworks', 'Artists']));
});
