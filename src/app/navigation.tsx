import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';

import { RootNavigator } from '@/navigation/root-navigator';
import { hideSplash } from '@/platform/splash';
import { followWayBack } from '@/platform/way-back';
import { NavigationService } from '@/routes/navigation-service';
import { watchCover } from '@/routes/place';
import type { AreaName } from '@/routes/route-names';
import { store } from '@/store/store';
import { useAppearance } from '@/theme/appearance';

const { setTopLevelNavigator } = NavigationService;

watchCover(() => !store.getState().videoPlayer.collapsed);
followWayBack(() => {
  const canGoBack = NavigationService.getNavigator()?.canGoBack() ?? false;
  NavigationService.back();
  return canGoBack;
});

function recordVisit() {
  const route = NavigationService.getCurrentRoute();
  if (route) NavigationService.recordNavigationVisitedScreen(route.routeName);
}

interface NavigationProps {
  initialArea: AreaName;
  /** Called when the first screen is shown. */
  onReady: () => void;
}

/**
 * The root doesn't follow the session: after a sign-up the token is stored while onboarding still runs in the
 * signed-out area. It has no `linking`, which would write passwords into the browser's address bar.
 */
export function Navigation({ initialArea, onReady }: NavigationProps) {
  const { colors, isDarkTheme } = useAppearance();
  const base = isDarkTheme ? DarkTheme : DefaultTheme;
  return (
    <NavigationContainer
      ref={setTopLevelNavigator}
      theme={{ ...base, colors: { ...base.colors, background: colors.background } }}
      // `ScreenTitle` sets the page title.
      documentTitle={{ enabled: false }}
      onReady={() => {
        hideSplash();
        onReady();
      }}
      onStateChange={recordVisit}
    >
      <RootNavigator initialArea={initialArea} />
    </NavigationContainer>
  );
}
