import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, use, useEffect, useState } from 'react';

import { offerUpdate } from '@/alerts/offer-update';
import { Loader } from '@/components/basics/loader/loader';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';

import { ScreenBoundary } from './screen-boundary';

type Module<Name extends string> = Record<Name, ComponentType>;

export interface LazyScreen {
  (): React.JSX.Element;
  /** Loads the screen's code before its first opening. */
  load: () => Promise<unknown>;
}

/**
 * A screen whose code is loaded when it first opens. React's own `lazy` keeps such a screen blank for a third of a
 * second, and never retries a failed download.
 */
export function lazyScreen<Name extends string>(
  importModule: () => Promise<Module<NoInfer<Name>>>,
  name: Name,
): LazyScreen {
  let loaded: ComponentType | undefined;
  const load = async () => (loaded ??= (await importModule())[name]);

  function LazilyLoaded() {
    const navigation = use(NavigationContext);
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Screen || hasFailed) return;
      load().then(
        (component) => setScreen(() => component),
        () => {
          setHasFailed(true);
          // A page that waits in another tab is loaded again at each return.
          if (navigation?.isFocused()) void offerUpdate();
        },
      );
    }, [Screen, hasFailed, navigation]);

    if (hasFailed) return <ScreenLoadFailure onRetry={() => setHasFailed(false)} />;
    if (!Screen) return <Loader />;
    return (
      <ScreenBoundary>
        <Screen />
      </ScreenBoundary>
    );
  }
  return Object.assign(LazilyLoaded, { load });
}
