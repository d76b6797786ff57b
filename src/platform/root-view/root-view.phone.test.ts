import { Platform } from 'react-native';

import { setControlsTheme } from '.';

const mockBar = { style: '', paint: jest.fn() };
/** Like the library: the bar hears only of changes. */
jest.mock('expo-navigation-bar', () => ({
  NavigationBar: {
    setStyle(style: string) {
      if (style !== mockBar.style) mockBar.paint(style);
      mockBar.style = style;
    },
  },
}));

test('each new activity of Android hears which colour its buttons have, also if it is the same', () => {
  const painted = (['dark', 'dark', 'light'] as const).map((theme) => {
    mockBar.paint.mockClear();
    setControlsTheme(theme);
    return mockBar.paint.mock.lastCall?.[0];
  });
  expect(painted).toEqual(
    Platform.OS === 'android' ? ['light', 'light', 'dark'] : [undefined, undefined, undefined],
  );
});
