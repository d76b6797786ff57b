import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactElement, use } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { IsLeftBehind } from '@/components/basics/left-behind';
import { TapShield } from '@/components/basics/tap-shield';
import { IsScreenShown } from '@/components/basics/text/screen-title';
import { useKeptFocus } from '@/platform/focus';
import { isRouteOpen } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteTarget } from '@/routes/route-tree';

import { PlayerCover } from './player-cover';

interface LayoutProps {
  children: ReactElement;
}

const isWeb = Platform.OS === 'web';

/**
 * Keeps the keyboard and screen readers out of a screen that another screen or the open player covers, and restores
 * the focus afterwards.
 */
function useReach() {
  const isFocused = useIsFocused();
  const { isCovered } = use(PlayerCover);
  const isShown = use(IsScreenShown) && isFocused;
  const ref = useKeptFocus(isShown);
  const { key } = useRoute();
  const reach = isWeb
    ? { inert: !isFocused || isCovered }
    : {
        // The navigators themselves hide what is below another screen.
        'aria-hidden': isCovered,
        // They also keep touches from a closed screen, which still slides away, but too late for the second tap of a
        // double tap: "Back" would lead back twice.
        onStartShouldSetResponderCapture: () => !isRouteOpen(key),
      };
  return { isFocused, isShown, reach: { ref, ...reach } };
}

/** Pages below the shown one that keep their pictures, so that going back shows them at once. */
const READY = 2;

function useIsLeftBehind() {
  const { key } = useRoute();
  return useNavigationState(({ type, index, routes }) => {
    if (isWeb || type !== 'stack') return false;
    const place = routes.findIndex((route) => route.key === key);
    // One can return to a stack's first page from anywhere.
    return place > 0 && place < index - READY;
  });
}

function ScreenLayout({ children }: LayoutProps) {
  const { isFocused, isShown, reach } = useReach();
  return (
    <IsLeftBehind value={useIsLeftBehind()}>
      <IsScreenShown value={isShown}>
        <View role="main" {...reach} style={[styles.screen, !isFocused && styles.below]}>
          {children}
          {isFocused && <TapShield onLift={NavigationService.endPushGuard} />}
        </View>
      </IsScreenShown>
    </IsLeftBehind>
  );
}

/** The screens inside have their own layouts. */
function NavigatorLayout({ children }: LayoutProps) {
  const { isFocused, isShown, reach } = useReach();
  return (
    <IsScreenShown value={isShown}>
      <View {...reach} style={[styles.screen, !isFocused && styles.below]}>
        {children}
      </View>
    </IsScreenShown>
  );
}

const screenLayout = ({ children }: LayoutProps) => <ScreenLayout>{children}</ScreenLayout>;
const navigatorLayout = ({ children }: LayoutProps) => <NavigatorLayout>{children}</NavigatorLayout>;

/** The layout around everything that the route shows. */
export const layoutOf = (place: RouteTarget) =>
  typeof place === 'string' || place.kind === 'pages' ? screenLayout : navigatorLayout;

const styles = StyleSheet.create({
  // For the tab key, browsers would scroll to content outside the screen, as below a header that slides away, and
  // leave the whole screen shifted.
  screen: { flex: 1, ...(isWeb && { overflow: 'clip' as ViewStyle['overflow'] }) },
  // Hidden only after the next screen's transition. React Native's types lack these styles.
  below: isWeb
    ? ({
        animationKeyframes: { from: { visibility: 'visible' }, to: { visibility: 'hidden' } },
        animationDuration: '600ms',
        animationFillMode: 'forwards',
      } as ViewStyle)
    : {},
});
