import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { TapShield } from '@/components/tap-shield/tap-shield';
import type { Place } from '@/routes/route-tree';

interface LayoutProps {
  children: ReactElement;
}

/** Keeps the tab key out of what lies unseen below the shown screen. The types know the phones' properties only. */
const reachable = (isFocused: boolean) => ({ inert: !isFocused });

function ScreenLayout({ children }: LayoutProps) {
  const isFocused = useIsFocused();
  return (
    <View role="main" {...reachable(isFocused)} style={styles.screen}>
      {children}
      {isFocused && <TapShield />}
    </View>
  );
}

/** The screens inside have layouts of their own. */
function NavigatorLayout({ children }: LayoutProps) {
  return (
    <View {...reachable(useIsFocused())} style={styles.screen}>
      {children}
    </View>
  );
}

const screenLayout = ({ children }: LayoutProps) => <ScreenLayout>{children}</ScreenLayout>;
const navigatorLayout = ({ children }: LayoutProps) => <NavigatorLayout>{children}</NavigatorLayout>;

/** What stands around everything that the route shows. */
export const layoutOf = (place: Place) =>
  typeof place === 'string' || place.kind === 'pages' ? screenLayout : navigatorLayout;

const styles = StyleSheet.create({
  // What stands out of a screen, as under a header that slides away, browsers would scroll to by the tab key, and
  // leave the whole screen shifted.
  screen: { flex: 1, ...Platform.select({ web: { overflow: 'clip' as ViewStyle['overflow'] } }) },
});
