import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Appearance } from 'react-native';

import { setControlsTheme } from '@/platform/root-view';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';

import { DARK_THEME_COLORS, DEFAULT_ACCENT_COLOR, LIGHT_THEME_COLORS, type ThemeColors } from './colors';

export const THEME_MODES = { LIGHT: 'light', DARK: 'dark', DEFAULT: 'default' } as const;

export type ThemeMode = (typeof THEME_MODES)[keyof typeof THEME_MODES];
type Theme = 'light' | 'dark';

interface AppearanceValue {
  accentColor: string;
  changeAccentColor: (color: string) => void;
  theme: Theme;
  colors: ThemeColors;
  changeTheme: (mode: ThemeMode) => void;
  isDarkTheme: boolean;
  isLightTheme: boolean;
  /** Whether the theme follows the device. */
  isDefaultTheme: boolean;
}

/** Some phones report several changes while they switch; only the last one counts. In milliseconds. */
const DEVICE_SCHEME_DELAY = 150;

/** If saving fails, the choice lasts until the app ends. */
const keep = (key: string, choice: string) => void saveToAsyncStorage(key, choice).catch(() => undefined);

const AppearanceContext = createContext<AppearanceValue | null>(null);

function getDeviceTheme(): Theme {
  return Appearance.getColorScheme() === 'light' ? 'light' : 'dark';
}

export function AppearanceProvider({ children }: { children: ReactNode }) {
  /** Undefined until the stored choice has been read. */
  const [mode, setMode] = useState<ThemeMode>();
  const [deviceTheme, setDeviceTheme] = useState<Theme>('dark');
  const [accentColor, setAccentColor] = useState(DEFAULT_ACCENT_COLOR);

  const applyMode = (newMode: ThemeMode) => {
    setDeviceTheme(getDeviceTheme());
    setMode(newMode);
  };

  const changeTheme = (newMode: ThemeMode) => {
    applyMode(newMode);
    keep('theme', newMode);
  };

  const changeAccentColor = (color: string) => {
    setAccentColor(color);
    keep('accentColor', color);
  };

  useEffect(() => {
    const restore = async () => {
      const [storedAccent, storedMode] = await Promise.all([
        getFromAsyncStorage<string>('accentColor'),
        getFromAsyncStorage<ThemeMode>('theme'),
      ]);
      if (storedAccent) setAccentColor(storedAccent);
      applyMode(storedMode ?? THEME_MODES.DARK);
    };
    restore();
  }, []);

  useEffect(() => {
    if (mode !== THEME_MODES.DEFAULT) return;
    let timer: ReturnType<typeof setTimeout>;
    const subscription = Appearance.addChangeListener(({ colorScheme }) => {
      if (colorScheme !== 'light' && colorScheme !== 'dark') return;
      clearTimeout(timer);
      timer = setTimeout(() => setDeviceTheme(colorScheme), DEVICE_SCHEME_DELAY);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [mode]);

  const isDefaultTheme = mode === THEME_MODES.DEFAULT;
  const theme = isDefaultTheme ? deviceTheme : (mode ?? 'dark');
  const isDarkTheme = theme === 'dark';
  // After the effect that listens for changes: once nothing is chosen, phones report their own theme as a change.
  const isChosen = !!mode && !isDefaultTheme;
  useEffect(() => setControlsTheme(theme, isChosen), [theme, isChosen]);
  const colors = { ...(isDarkTheme ? DARK_THEME_COLORS : LIGHT_THEME_COLORS), accentColor };

  return (
    <AppearanceContext
      value={{
        accentColor,
        changeAccentColor,
        theme,
        colors,
        changeTheme,
        isDarkTheme,
        isLightTheme: !isDarkTheme,
        isDefaultTheme,
      }}
    >
      {children}
    </AppearanceContext>
  );
}

export function useAppearance(): AppearanceValue {
  const appearance = useContext(AppearanceContext);
  if (!appearance) throw new Error('useAppearance needs an AppearanceProvider above it');
  return appearance;
}

type StyleFactory<Styles> = (colors: ThemeColors, isDarkTheme: boolean) => Styles;

const madeStyles = new WeakMap<StyleFactory<unknown>, { colors: ThemeColors; styles: unknown }>();

function getStyles<Styles>(createStyles: StyleFactory<Styles>, colors: ThemeColors, isDarkTheme: boolean) {
  const made = madeStyles.get(createStyles);
  if (made?.colors === colors) return made.styles as Styles;
  const styles = createStyles(colors, isDarkTheme);
  madeStyles.set(createStyles, { colors, styles });
  return styles;
}

/** A component's styles in the current colours. All its instances share them, which keeps long lists fast. */
export function useStyles<Styles>(createStyles: StyleFactory<Styles>) {
  const { accentColor, colors, isDarkTheme } = useAppearance();
  return [getStyles(createStyles, colors, isDarkTheme), accentColor, colors, isDarkTheme] as const;
}
