/*
 * Starts the app and draws its root. Loading the module prepares the app once and listens for push
 * messages; each mount of `App` then picks the first area from that shared result. When the
 * navigation reports that it is ready, `shown` resolves, and only then are the start-up code and
 * the overlays loaded, so that they don't delay the first screen.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { loadNextScreens } from '@/navigation/preload';
import { restartApp } from '@/platform/app-control';
import { GestureRoot } from '@/platform/gesture-root';
import { forgetLaunchLink } from '@/platform/links';
import { setDefaultDeviceOrientation } from '@/platform/orientation';
import { expectLaunchTap } from '@/platform/push';
import { setRootViewColor } from '@/platform/root-view';
import { ShortToastHost } from '@/platform/short-toast';
import { keepSplash } from '@/platform/splash';
import { watchSession } from '@/platform/storage';
import { SystemAlertHost } from '@/platform/system-alert';
import { rememberPlace } from '@/routes/place';
import type { AreaName } from '@/routes/route-names';
import { store } from '@/store/store';
import { setI18nConfig } from '@/strings/translate';
import { AppearanceProvider } from '@/theme/appearance';

import { Navigation } from './navigation';
import { chooseArea, prepareApp } from './prepare';
import { listenToPushMessages } from './push-messages';
import { ScreenLimiter } from './screen-limiter';
import { untilLoaded } from './until-loaded';
import { WindowFrame } from './window-frame';

/**
 * Assigned at once, as a promise runs its executor synchronously, so it is set before `App`
 * renders. Later calls have no effect: after a second mount `shown` is already resolved.
 */
let tellShown: () => void;
const shown = new Promise<void>((resolve) => {
  tellShown = resolve;
});

keepSplash();
setI18nConfig();
watchSession(() => {
  // Somebody has signed out in another tab: the link in this one's address was theirs.
  if (store.getState().userData.id) forgetLaunchLink();
  void restartApp();
});
const prepared = prepareApp();
listenToPushMessages(prepared, shown);

/**
 * The callback of `requestAnimationFrame` runs before the frame is drawn; the timeout inside it
 * lets the drawing go first.
 */
const firstFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve, 0)));

/** Alerts and messages need this code. */
const loadRest = () => untilLoaded(() => Promise.all([import('./start-up'), import('./overlays')]));

/** Starts everything that the first screen doesn't need. */
async function finishStart(area: AreaName) {
  await shown;
  // Taken before the slow loading below, so that moves made in the meantime count.
  const here = rememberPlace();
  // Evaluated when `startUp` calls it, not here, so it sees the sign-in state and place of that
  // moment.
  const hasVisitorGoneOn = () => area === 'AuthStack' && !store.getState().userData.id && !here();
  await firstFrame();
  const [{ startUp }, { Overlays }] = await loadRest();
  const stop = startUp(await prepared, hasVisitorGoneOn);
  void loadNextScreens(area);
  return { Overlays, stop };
}

export function App() {
  // Undefined until the preparation is done. Until then nothing is rendered, so `onReady` can't
  // fire and `finishStart` keeps waiting.
  const [area, setArea] = useState<AreaName>();
  const [Overlays, setOverlays] = useState<ComponentType>();

  // Not at module level: Android also loads this file for a push message, when there is no screen.
  useEffect(() => {
    expectLaunchTap();
    setRootViewColor('#000000');
    setDefaultDeviceOrientation();
    StatusBar.setBarStyle('dark-content');
  }, []);

  useEffect(() => {
    // On each mount: Android recreates the screens, for example after a change of the display size, while this code
    // keeps running.
    const chosen = prepared.then(chooseArea);
    void chosen.then(setArea);
    const finished = chosen.then(finishStart);
    // The component is wrapped in a function because React would call a bare function as a state
    // updater and store its result.
    void finished.then((rest) => setOverlays(() => rest.Overlays));
    // An unmount during the start waits for it to finish and then stops what it started.
    return () => void finished.then(({ stop }) => stop());
  }, []);

  if (!area) return null;
  return (
    <GestureRoot>
      <SafeAreaProvider>
        <WindowFrame>
          <Provider store={store}>
            <AppearanceProvider>
              <ScreenLimiter>
                <Navigation initialArea={area} onReady={tellShown} />
                <ShortToastHost />
                {Overlays && <Overlays />}
              </ScreenLimiter>
            </AppearanceProvider>
          </Provider>
        </WindowFrame>
      </SafeAreaProvider>
      <SystemAlertHost />
    </GestureRoot>
  );
}
