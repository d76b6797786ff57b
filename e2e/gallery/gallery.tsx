/// <reference types="expo/types/metro-require" />
import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ShortToastHost } from '@/platform/short-toast';
import { SystemAlertHost } from '@/platform/system-alert';
import { store } from '@/store/store';
import { AppearanceProvider, THEME_MODES, useAppearance, useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { loadFonts } from '@/theme/fonts';

// Groups are loaded on demand, so that a broken one doesn't affect the others.
const groups = require.context('./specimens', false, /\.tsx$/, 'lazy');
/**
 * Strips both ends of the path: "./bottom-modals.tsx" becomes "bottom-modals".
 */
const names = groups.keys().map((path) => path.replace(/^\.\/|\.tsx$/g, ''));
/**
 * Read once for each page load, which is enough because the links of the menu load the page again.
 * Without a group in the address the first one is shown.
 */
const chosen = new URLSearchParams(window.location.search).get('group') ?? names[0];

// Not awaited, so the page may first be drawn without these fonts. Whoever takes pictures has to
// wait for them.
void loadFonts();

/**
 * Gives the specimens the same surroundings that controls rely on: gestures, safe area, store and
 * theme. The hosts for toasts and alerts stand beside the page, so that specimens can raise
 * either.
 */
export function Gallery() {
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <Provider store={store}>
          <AppearanceProvider>
            <Page />
            <ShortToastHost />
          </AppearanceProvider>
        </Provider>
      </SafeAreaProvider>
      <SystemAlertHost />
    </GestureHandlerRootView>
  );
}

/**
 * A component of its own because it reads the theme, which is available only below its provider.
 * Every export of the chosen group becomes a region labelled with the export's name; the visible
 * title splits it, as "BottomModals" into "Bottom Modals".
 */
function Page() {
  const [styles, accentColor] = useStyles(createStyles);
  const { changeTheme, isDarkTheme } = useAppearance();
  // Empty until the group has loaded. The "ready" mark appears together with the first specimens,
  // so a group that fails to load never gets it.
  const [specimens, setSpecimens] = useState<Record<string, ComponentType>>({});

  useEffect(() => {
    // A lazy context returns a promise of the module. The spread copies its exports into a plain
    // object for the state.
    groups<Promise<Record<string, ComponentType>>>(`./${chosen}.tsx`).then((group) =>
      setSpecimens({ ...group }),
    );
  }, []);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View role="navigation" style={styles.menu}>
        {names.map((name) => (
          <PressableOpacity key={name} role="link" onPress={() => window.location.assign(`?group=${name}`)}>
            <Text style={[styles.link, name === chosen && { color: accentColor }]}>{name}</Text>
          </PressableOpacity>
        ))}
        <PressableOpacity onPress={() => changeTheme(isDarkTheme ? THEME_MODES.LIGHT : THEME_MODES.DARK)}>
          <Text style={styles.link}>{isDarkTheme ? '☾' : '☀'}</Text>
        </PressableOpacity>
      </View>
      {Object.entries(specimens).map(([name, Specimen]) => (
        <View key={name} role="region" aria-label={name} style={styles.specimen}>
          <Text style={styles.name}>{name.replace(/(?<=[a-z])(?=[A-Z])/g, ' ')}</Text>
          <Specimen />
        </View>
      ))}
      {Object.keys(specimens).length > 0 && <View testID="ready" />}
    </ScrollView>
  );
}

/**
 * A function of the colours, so that the styles follow a change of theme.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { paddingBottom: 40 },
    menu: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, padding: 20 },
    link: { fontFamily: FONTS.medium, fontSize: 13, color: colors.text },
    specimen: { paddingHorizontal: 20, paddingVertical: 14 },
    name: { marginBottom: 10, fontFamily: FONTS.bold, fontSize: 12, color: colors.softGrey },
  });
