import { Appearance, type ColorSchemeName } from 'react-native';
import { act, create } from 'react-test-renderer';

import { saveToAsyncStorage } from '@/platform/storage';

import { AppearanceProvider, useAppearance } from './appearance';

type SchemeListener = Parameters<typeof Appearance.addChangeListener>[0];

/** A light phone. Like React Native, it names a chosen scheme at once, and its own again only with an event. */
function holdLightPhone() {
  const listeners = new Set<SchemeListener>();
  const chosen: ColorSchemeName[] = [];
  let scheme: ColorSchemeName = 'light';
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => scheme);
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  jest.spyOn(Appearance, 'setColorScheme').mockImplementation((wanted) => {
    chosen.push(wanted);
    if (wanted !== 'unspecified') scheme = wanted;
    else if (scheme !== 'light') {
      setTimeout(() => {
        scheme = 'light';
        listeners.forEach((listener) => listener({ colorScheme: 'light' }));
      });
    }
  });
  return chosen;
}

test('the system draws its bars in the chosen theme, and the app still finds back to the phone’s', async () => {
  jest.useFakeTimers();
  const chosen = holdLightPhone();
  await saveToAsyncStorage('theme', 'default');
  let appearance!: ReturnType<typeof useAppearance>;
  const Reader = () => {
    appearance = useAppearance();
    return null;
  };
  await act(
    async () =>
      void create(
        <AppearanceProvider>
          <Reader />
        </AppearanceProvider>,
      ),
  );
  expect(appearance.theme).toBe('light');
  expect(new Set(chosen)).toEqual(new Set(['unspecified']));

  act(() => appearance.changeTheme('dark'));
  expect(chosen.at(-1)).toBe('dark');
  act(() => appearance.changeTheme('default'));
  act(() => jest.runAllTimers());
  expect(appearance.theme).toBe('light');
});
