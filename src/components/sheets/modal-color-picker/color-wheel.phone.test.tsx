/*
 * Works the sliders of ColorWheel through their accessibility actions and checks the colour that
 * it reports last.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { store } from '@/store/store';

import { ColorWheel } from './color-wheel';

/**
 * With these measures SafeAreaProvider renders its children at once, without waiting for the
 * native side.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

async function open(color: string) {
  const onChange = jest.fn();
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <SafeAreaProvider initialMetrics={METRICS}>
        <Provider store={store}>
          <ColorWheel color={color} onChange={onChange} />
        </Provider>
      </SafeAreaProvider>,
    );
  });
  return async (label: string, actionName: string) => {
    // Several nodes can carry the same label; the first one found is used.
    const [slider] = app.root.findAll(({ props }) => props.accessibilityLabel === label);
    await act(async () => {
      slider.props.onAccessibilityAction({ nativeEvent: { actionName } });
      // The colour follows in the next frames.
      await new Promise((resolve) => setTimeout(resolve, 100));
    });
    return onChange.mock.lastCall?.[0] as string;
  };
}

test('people can darken a colour to black, and a colour that they pick next isn’t black', async () => {
  const move = await open('#030000');
  expect(await move('Brightness Slider', 'decrement')).toBe('#000000');
  // The hue moves from 0 to 1 degree, and Light raises the brightness from 0 to 100. Green is then
  // 255 / 60, about 4, which gives 04.
  expect(await move('Hue and saturation wheel slider', 'increment')).toBe('#ff0400');
});

test('a colour that is picked after one that only looks black isn’t black either', async () => {
  // Its brightness is 10 / 255, about 3.9 percent: not zero, but below DARK.
  const move = await open('#0a0000');
  expect(await move('Hue and saturation wheel slider', 'increment')).toBe('#ff0400');
});
