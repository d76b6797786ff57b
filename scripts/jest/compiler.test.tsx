/*
 * Renders a component twice with the same name and counts the calls to `shout`, which shows that
 * tests run components with the compiler's memoization.
 */
import { render } from '@testing-library/react';

const shout = jest.fn((name: string) => name.toUpperCase());
const Name = ({ name }: { name: string }) => <b>{shout(name)}</b>;

test('the React Compiler keeps what a component calls with the same arguments, as in the app', () => {
  const { container, rerender } = render(<Name name="a" />);
  rerender(<Name name="a" />);
  expect(shout).toHaveBeenCalledTimes(1);
  rerender(<Name name="b" />);
  expect(container.textContent).toBe('B');
});
