import { type ComponentType, useEffect, useState } from 'react';

import { Loader } from '@/components/loader/loader';
import { ScreenLoadFailure } from '@/components/screen-load-failure/screen-load-failure';

type LoadState = 'loading' | 'ready' | 'failed';
type Module<Name extends string> = Record<Name, ComponentType>;

export interface LazyScreen {
  (): React.JSX.Element;
  /** Fetches the screen's code ahead of its first opening. */
  load: () => Promise<void>;
}

/**
 * A screen whose code is fetched when it first opens. React's own `lazy` keeps such a screen blank for a third
 * of a second, and never tries again after a failed download.
 */
export function lazyScreen<Name extends string>(
  importModule: () => Promise<Module<NoInfer<Name>>>,
  name: Name,
): LazyScreen {
  let Screen: ComponentType | undefined;
  const load = async () => {
    Screen ??= (await importModule())[name];
  };

  function LazilyLoaded() {
    const [state, setState] = useState<LoadState>(Screen ? 'ready' : 'loading');
    useEffect(() => {
      if (state !== 'loading') return;
      let isOpen = true;
      const settle = (next: LoadState) => () => {
        if (isOpen) setState(next);
      };
      load().then(settle('ready'), settle('failed'));
      return () => {
        isOpen = false;
      };
    }, [state]);

    if (state === 'failed') return <ScreenLoadFailure onRetry={() => setState('loading')} />;
    return Screen ? <Screen /> : <Loader />;
  }
  return Object.assign(LazilyLoaded, { load });
}
