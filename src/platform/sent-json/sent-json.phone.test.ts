import { Platform } from 'react-native';

import { readSentJson } from '.';

const testOnIphones = Platform.OS === 'ios' ? test : test.skip;

testOnIphones('a response that breaks off is no answer, and a slow one is read to its end', async () => {
  jest.useFakeTimers();
  let finish = (_content: object) => {};
  let end = () => {};
  const reply = {
    json: () => new Promise((resolve) => (finish = resolve)),
    addListener: (_event: string, listener: () => void) => {
      end = listener;
      return { remove() {} };
    },
  };
  const slow = readSentJson(reply);
  jest.advanceTimersByTime(60_000);
  end();
  jest.advanceTimersByTime(1000);
  finish({ id: 1 });
  expect(await slow).toEqual({ id: 1 });

  const broken = readSentJson(reply);
  end();
  jest.advanceTimersByTime(5000);
  // Not a SyntaxError, which callers take for an answer that is no JSON.
  await expect(broken).rejects.toMatchObject({ name: 'Error' });
});
