import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Modal, View } from 'react-native';

import { FocusRestorer, useKeptFocus } from '.';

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

interface AppProps {
  isWorkOpen?: boolean;
  isMenuOpen?: boolean;
}

const app = ({ isWorkOpen = false, isMenuOpen = false }: AppProps) => (
  <>
    <Page name="Home" isShown={!isWorkOpen}>
      <button>More</button>
    </Page>
    {isWorkOpen && <Page name="Work" isShown />}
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
