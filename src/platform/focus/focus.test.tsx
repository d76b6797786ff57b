import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Modal, View } from 'react-native';

import { FocusRestorer, LAYER_OPENER, useFocusInside, useKeptFocus } from '.';

interface PageProps {
  name: string;
  isShown: boolean;
  children?: ReactNode;
}

function Page({ name, isShown, children }: PageProps) {
  const ref = useKeptFocus(isShown);
  return (
    <View ref={ref} role="main" aria-label={name} inert={!isShown}>
      {children}
    </View>
  );
}

function Player({ isOpen }: { isOpen: boolean }) {
  return (
    <>
      <button>Open player</button>
      <View ref={useFocusInside(isOpen)} tabIndex={-1} aria-label="Player">
        {!isOpen && <button id={LAYER_OPENER}>What plays</button>}
      </View>
    </>
  );
}

interface AppProps {
  isWorkOpen?: boolean;
  isMenuOpen?: boolean;
  isPlayerOpen?: boolean;
}

const app = ({ isWorkOpen = false, isMenuOpen = false, isPlayerOpen }: AppProps) => (
  <>
    <Page name="Home" isShown={!isWorkOpen}>
      <button>More</button>
    </Page>
    {isWorkOpen && <Page name="Work" isShown />}
    {isPlayerOpen !== undefined && <Player isOpen={isPlayerOpen} />}
    <Modal visible={isMenuOpen}>
      <button>Show work</button>
      <FocusRestorer />
    </Modal>
  </>
);

const focused = () =>
  document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent;

test('a new page has the focus, also from a menu that is still closing, and gives it back', () => {
  const { rerender } = render(app({}));
  // At the start, the tab key begins with the tabs.
  expect(document.activeElement).toBe(document.body);

  const more = screen.getByText('More');
  more.focus();
  fireEvent.click(more);
  // A page whose code has to be loaded comes after the browser has taken the focus from the covered one.
  more.closest('main')?.setAttribute('inert', '');
  more.blur();
  rerender(app({ isWorkOpen: true }));
  expect(focused()).toBe('Work');
  rerender(app({}));
  expect(focused()).toBe('More');

  rerender(app({ isMenuOpen: true }));
  screen.getByText('Show work').focus();
  rerender(app({ isWorkOpen: true, isMenuOpen: true }));
  expect(focused()).toBe('Show work');
  rerender(app({ isWorkOpen: true }));
  expect(focused()).toBe('Work');
  rerender(app({}));
  expect(focused()).toBe('More');
});

test('a page that the menu of the player opens has the focus, though the player closes after the menu', () => {
  const { rerender } = render(app({ isPlayerOpen: false }));
  screen.getByText('Open player').focus();
  rerender(app({ isPlayerOpen: true }));
  expect(focused()).toBe('Player');
  rerender(app({ isPlayerOpen: false }));
  expect(focused()).toBe('Open player');
  rerender(app({ isPlayerOpen: true }));
  rerender(app({ isPlayerOpen: true, isMenuOpen: true }));
  screen.getByText('Show work').focus();
  rerender(app({ isPlayerOpen: true, isMenuOpen: true, isWorkOpen: true }));
  rerender(app({ isPlayerOpen: true, isWorkOpen: true }));
  rerender(app({ isPlayerOpen: false, isWorkOpen: true }));
  expect(focused()).toBe('Work');
});

test('the player gives the focus back to its own row, which is gone while it is open', () => {
  const { rerender } = render(app({ isPlayerOpen: false }));
  screen.getByText('What plays').focus();
  rerender(app({ isPlayerOpen: true }));
  expect(focused()).toBe('Player');
  rerender(app({ isPlayerOpen: false }));
  expect(focused()).toBe('What plays');
});

test('a window leaves nothing that each click beside a control would focus', () => {
  const { rerender } = render(app({}));
  fireEvent.click(document.body);
  // Nothing has the focus, as after Enter in a field.
  (document.activeElement as HTMLElement).blur();
  for (const before of [document.body, screen.getByRole('main')]) {
    expect(document.activeElement).toBe(before);
    rerender(app({ isMenuOpen: true }));
    fireEvent.mouseDown(screen.getByText('Show work'));
    rerender(app({}));
  }
  // Screen readers go on with the page.
  expect(focused()).toBe('Home');
  fireEvent.mouseDown(screen.getByText('More'));
  expect(document.querySelectorAll('[tabindex="-1"]')).toHaveLength(0);
});
