import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { render } from '@testing-library/react';

import { PageModal } from './page-modal';

test.each([
  ['goes with its page', true, 1],
  ['stays when it opened while its page was left already', false, 0],
])('a window %s', (_, isFocused, closings) => {
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as NavigationProp<ParamListBase>;
  const close = jest.fn();
  const show = (visible: boolean) => (
    <NavigationContext value={navigation}>
      <PageModal visible={visible} onRequestClose={close} />
    </NavigationContext>
  );
  const { rerender } = render(show(true));
  listeners.forEach((leave) => leave());
  expect(close).toHaveBeenCalledTimes(closings);
  rerender(show(false));
  expect(listeners.size).toBe(0);
});
