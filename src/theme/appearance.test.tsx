import { act, renderHook, waitFor } from '@testing-library/react';
import { Appearance, StyleSheet } from 'react-native';

import { getItem, setItem } from '@/platform/storage';

import { AppearanceProvider, useAppearance, useStyles } from './appearance';
import { BASE_COLORS, DARK_THEME_COLORS, DEFAULT_ACCENT_COLOR, type ThemeColors } from './colors';

type SchemeListener = Parameters<typeof Appearance.addChangeListener>[0];

let deviceScheme: 'light' | 'dark';
let listeners: SchemeListener[];

const switchDevice = (colorScheme: 'light' | 'dark') => {
  deviceScheme = colorScheme;
  listeners.forEach((listener) => listener({ colorScheme }));
};

const start = async () => {
  const { result } = renderHook(useAppearance, { wrapper: AppearanceProvider });
  await act(async () => {});
  return result;
};

beforeEach(() => {
  localStorage.clear();
  deviceScheme = 'light';
  listeners = [];
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => deviceScheme);
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    listeners.push(listener);
    return { remove: () => (listeners = listeners.filter((other) => other !== listener)) };
  });
});

afterEach(() => jest.useRealTimers());

test('without a choice the app is dark and writes nothing', async () => {
  const appearance = await start();
  expect(appearance.current).toMatchObject({
    theme: 'dark',
    accentColor: DEFAULT_ACCENT_COLOR,
    isDefaultTheme: false,
  });
  expect(await getItem('theme')).toBeNull();
});

test('choices are kept', async () => {
  const first = await start();
  act(() => {
    first.current.changeTheme('light');
    first.current.changeAccentColor('#1A76F2');
  });
  await waitFor(async () => expect(await getItem('theme')).toBe('"light"'));

  const second = await start();
  expect(second.current).toMatchObject({ isLightTheme: true, accentColor: '#1A76F2' });
  expect(second.current.colors.accentColor).toBe('#1A76F2');
  expect(second.current.colors.transparentAccentColor).toBe(BASE_COLORS.transparentAccentColor);
});

test('an unreadable choice counts as none', async () => {
  await setItem('theme', '{');
  expect((await start()).current.theme).toBe('dark');
});

test('follows the device, but only while it is asked to', async () => {
  await setItem('theme', '"default"');
  const appearance = await start();
  expect(appearance.current).toMatchObject({ isLightTheme: true, isDefaultTheme: true });

  jest.useFakeTimers();
  act(() => {
    switchDevice('dark');
    jest.advanceTimersByTime(100);
    switchDevice('light');
    jest.advanceTimersByTime(100);
  });
  expect(appearance.current.theme).toBe('light');
  act(() => jest.advanceTimersByTime(150));
  expect(appearance.current.theme).toBe('light');

  act(() => {
    switchDevice('dark');
    jest.advanceTimersByTime(150);
  });
  expect(appearance.current.theme).toBe('dark');

  act(() => switchDevice('light'));
  act(() => appearance.current.changeTheme('dark'));
  act(() => jest.advanceTimersByTime(1000));
  expect(appearance.current.theme).toBe('dark');
  expect(listeners).toEqual([]);
});

test('all instances of a component share one style sheet per appearance', async () => {
  const createStyles = jest.fn((colors: ThemeColors) => StyleSheet.create({ text: { color: colors.text } }));
  const { result } = renderHook(
    () => ({ one: useStyles(createStyles), other: useStyles(createStyles), ...useAppearance() }),
    {
      wrapper: AppearanceProvider,
    },
  );
  await act(async () => {});
  expect(result.current.one[0]).toBe(result.current.other[0]);
  expect(result.current.one[0].text.color).toBe(DARK_THEME_COLORS.text);
  createStyles.mockClear();
  act(() => result.current.changeAccentColor('#AE8946'));
  expect(createStyles).toHaveBeenCalledTimes(1);
});
