import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Place } from '@/routes/route-tree';

interface LayoutProps {
  children: ReactElement;
}

/** The second tap of a double tap comes within this time. */
const SETTLING_MS = 400;

/** Keeps the tab key out of what lies unseen below the shown screen. The types know the phones' properties only. */
const reachable = (isFocused: boolean) => ({ inert: !isFocused });

function useHasSettled(isFocused: boolean) {
  const [hasSettled, setHasSettled] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setHasSettled(true), SETTLING_MS);
    return () => {
      clearTimeout(timer);
      setHasSettled(false);
    };
  }, [isFocused]);
  return hasSettled;
}

/** Around each screen: a double tap that opened it must not also press what now lies under the finger. */
function ScreenLayout({ children }: LayoutProps) {
  const isFocused = useIsFocused();
  const hasSettled = useHasSettled(isFocused);
  return (
    <View role="main" {...reachable(isFocused)} style={hasSettled ? styles.screen : styles.settling}>
      {children}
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

// What stands out of a screen, as under a header that slides away, browsers would scroll to by the tab key, and
// leave the whole screen shifted.
const filling: ViewStyle = {
  flex: 1,
  ...Platform.select({ web: { overflow: 'clip' as ViewStyle['overflow'] } }),
};

const styles = StyleSheet.create({
  screen: filling,
  // Takes the touches itself: with "none" they would reach the screen below.
  settling: { ...filling, pointerEvents: 'box-only' },
});
