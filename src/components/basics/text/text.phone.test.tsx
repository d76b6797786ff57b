import { AccessibilityInfo } from 'react-native';
import { act, create } from 'react-test-renderer';

import { Text } from './text';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();

it('says what appears and changes in a live text, once', async () => {
  const code = (error: string) => (
    <Text role="alert">
      {error}
      <Text>{error && ' Try again.'}</Text>
    </Text>
  );
  let text!: ReturnType<typeof create>;
  await act(async () => {
    text = create(code(''));
  });
  expect(announce).not.toHaveBeenCalled();

  await act(async () => text.update(code('Wrong code.')));
  await act(async () => text.update(code('Wrong code.')));
  expect(announce.mock.calls).toEqual([['Wrong code. Try again.', { queue: true }]]);

  announce.mockClear();
  await act(async () => text.update(<Text>Only a text</Text>));
  expect(announce).not.toHaveBeenCalled();
});
