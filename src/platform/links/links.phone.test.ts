import { Linking, Platform } from 'react-native';

import { getLaunchLink, onLink } from '.';

const LINK = 'orvoart://artwork/1';

test('an iPhone that gives the running app a new window doesn’t open its launch link again', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue(LINK);
  expect(await getLaunchLink()).toBe(LINK);
  expect(await getLaunchLink()).toBe(Platform.OS === 'ios' ? null : LINK);
});

test('answers to a sign-in are no links of ours', () => {
  const heard: string[] = [];
  onLink((link) => heard.push(link));
  const tell = jest.mocked(Linking.addEventListener).mock.lastCall?.[1];
  for (const url of ['fb123://authorize#access_token=x', 'com.googleusercontent.apps.7:/?code=x', LINK]) {
    tell?.({ url });
  }
  expect(heard).toEqual([LINK]);
});
