import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { TapShield } from '@/components/basics/tap-shield';
import { NavigationService } from '@/routes/navigation-service';
import type { Place } from '@/routes/route-tree';

interface LayoutProps {
  children: ReactElement;
}

const isWeb = Platform.OS === 'web';

/** Keeps the tab key out of what lies unseen below the shown screen. The types know the phones' properties only. */
const reachable = (isFocused: boolean) => ({ inert: !isFocused });

function ScreenLayout({ children }: LayoutProps) {
  const isFocused = useIsFocused();
  return (
    <View role="main" {...reachable(isFocused)} style={[styles.screen, !isFocused && styles.below]}>
      {children}
      {isFocused && <TapShield onLift={NavigationService.endPushGuard} />}
    </View>
  );
}

/** The screens inside have layouts of their own. */
function NavigatorLayout({ children }: LayoutProps) {
  const isFocused = useIsFocused();
  return (
    <View {...reachable(isFocused)} style={[styles.screen, !isFocused && styles.below]}>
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
  screen: { flex: 1, ...(isWeb && { overflow: 'clip' as ViewStyle['overflow'] }) },
  // Once the next screen has come all the way. The types know the phones' properties only.
  below: isWeb
    ? ({
        animationKeyframes: { from: { visibility: 'visible' }, to: { visibility: 'hidden' } },
        animationDuration: '600ms',
        animationFillMode: 'forwards',
      } as ViewStyle)
    : {},
});
