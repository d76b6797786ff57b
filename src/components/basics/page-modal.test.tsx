import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable, Text } from 'react-native';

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

test('a window that fades out asks no second time to be closed', () => {
  const close = jest.fn();
  const show = (visible: boolean) => (
    <PageModal visible={visible} animationType="fade" onRequestClose={close} />
  );
  const { rerender } = render(show(true));
  // It takes keys once it has faded in.
  document.querySelectorAll('body div').forEach((element) => fireEvent.animationEnd(element));
  fireEvent.keyUp(document, { key: 'Escape' });
  rerender(show(false));
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(close).toHaveBeenCalledTimes(1);
});

test('clicks in a window, and a second one as it closes, don’t press what it was opened from', () => {
  const onPress = jest.fn();
  const show = (visible: boolean) => (
    <Pressable onPress={onPress}>
      <PageModal visible={visible}>
        <Text>Options</Text>
      </PageModal>
    </Pressable>
  );
  const { rerender } = render(show(true));
  fireEvent.click(screen.getByText('Options'));
  rerender(show(false));
  fireEvent.click(screen.getByTestId('tap-shield'));
  expect(onPress).not.toHaveBeenCalled();
});
