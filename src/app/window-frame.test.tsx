import { act, render, screen } from '@testing-library/react';
import { SafeAreaProvider, useSafeAreaFrame } from 'react-native-safe-area-context';

import { WindowFrame } from './window-frame';

function Art() {
  const { width, height } = useSafeAreaFrame();
  return <p>{`${width} x ${height}`}</p>;
}

const resize = (width: number, height: number) =>
  act(() => {
    Object.defineProperty(document.documentElement, 'clientWidth', { value: width, configurable: true });
    Object.defineProperty(document.documentElement, 'clientHeight', { value: height, configurable: true });
    window.dispatchEvent(new Event('resize'));
  });

test('what fills the window follows it when a tablet is turned, and isn’t mounted anew', () => {
  resize(1024, 768);
  render(
    <SafeAreaProvider>
      <WindowFrame>
        <Art />
      </WindowFrame>
    </SafeAreaProvider>,
  );
  const art = screen.getByText('1024 x 768');
  resize(768, 1024);
  expect(art.textContent).toBe('768 x 1024');
  expect(art.isConnected).toBe(true);
});
