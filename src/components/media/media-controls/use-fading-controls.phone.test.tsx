/*
 * Renders useFadingControls with react-test-renderer and checks that the controls outlast their
 * timer only with a screen reader.
 */
import { AccessibilityInfo, Pressable, Text } from 'react-native';
import { act, create } from 'react-test-renderer';

import { useFadingControls } from './use-fading-controls';

function Film() {
  const { isShown, toggle } = useFadingControls(false);
  return <Pressable onPress={toggle}>{isShown && <Text>Mute</Text>}</Pressable>;
}

it.each([
  ['stay for a screen reader', true],
  ['go by themselves', false],
])('%s', async (_, isReaderOn) => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isReaderOn);
  let film!: ReturnType<typeof create>;
  // The async act lets the mocked promise settle before the first press.
  await act(async () => {
    film = create(<Film />);
  });
  const press = () => act(() => film.root.findAll(({ props }) => props.onPress)[0].props.onPress());
  const isShown = () => JSON.stringify(film.toJSON()).includes('Mute');
  press();
  act(() => jest.advanceTimersByTime(20_000));
  expect(isShown()).toBe(isReaderOn);
  // A press turns the state around: it hides controls that stayed and shows those that had gone.
  press();
  expect(isShown()).toBe(!isReaderOn);
});
