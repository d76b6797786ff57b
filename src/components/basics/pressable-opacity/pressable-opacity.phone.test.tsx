import { Platform } from 'react-native';
import { act, create } from 'react-test-renderer';

import { PressableOpacity, type PressableOpacityProps } from './pressable-opacity';

async function draw(props: PressableOpacityProps) {
  let button!: ReturnType<typeof create>;
  await act(async () => {
    button = create(<PressableOpacity {...props} />);
  });
  const [drawn] = [button.toJSON()].flat();
  return drawn!.props;
}

it.each([
  ['that is on', { 'aria-pressed': true }, true],
  ['that is off', { 'aria-pressed': false }, false],
  ['of what plays now', { 'aria-current': true }, true],
  ['that is chosen', { 'aria-selected': true }, true],
  ['that is neither on nor off', {}, undefined],
])('phones hear of a button %s', async (_, marks, selected) => {
  const { accessibilityState } = await draw(marks);
  expect(accessibilityState.selected).toBe(selected);
});

it('is no element of its own for screen readers where only the finger needs it', async () => {
  expect((await draw({ role: 'none' })).accessible).toBe(false);
  expect((await draw({})).accessible).toBe(true);
});

it('is busy only where Android can take that back', async () => {
  const { accessibilityState } = await draw({ 'aria-busy': true });
  expect(accessibilityState.busy).toBe(Platform.OS === 'android' ? undefined : true);
  expect((await draw({ 'aria-busy': true, 'aria-label': 'Save' })).accessibilityState.busy).toBe(true);
});

it("counts VoiceOver's tap as a press, unless it is disabled", async () => {
  const onPress = jest.fn();
  const { onAccessibilityTap } = await draw({ onPress, withDebounce: true });
  onAccessibilityTap();
  onAccessibilityTap();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect((await draw({ onPress, disabled: true })).onAccessibilityTap).toBeUndefined();
});

it('takes no second tap of a double tap that another one began', async () => {
  const onPress = jest.fn();
  const [first, second] = [await draw({ onPress }), await draw({ onPress })];
  const tap = (button: typeof first, timestamp: number) =>
    button.onClick({ nativeEvent: { pageX: 100, pageY: 200, timestamp } });
  tap(first, 1000);
  tap(second, 1300);
  expect(onPress).toHaveBeenCalledTimes(1);
  tap(second, 1500);
  expect(onPress).toHaveBeenCalledTimes(2);
});
