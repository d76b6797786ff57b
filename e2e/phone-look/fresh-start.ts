import { act } from 'react-test-renderer';

import type { RouteName } from '@/routes/route-names';
import type { AppAction } from '@/store/build-slice';

const RESTORE = 'RESTORE_STATE';

/**
 * Returns a function that leaves all pages but this one, and brings the store back to how it is now: windows that it
 * keeps open would lie over the next screen.
 */
export async function createFreshStart(page: RouteName) {
  // Imported late, as these modules read the port of the service.
  const { NavigationService } = await import('@/routes/navigation-service');
  const { rootReducer } = await import('@/store/root-reducer');
  const { store } = await import('@/store/store');
  const remembered = store.getState();
  store.replaceReducer((state, action) => rootReducer(action.type === RESTORE ? remembered : state, action));
  return () =>
    act(async () => {
      NavigationService.navigateWithoutBackAction(page);
      store.dispatch({ type: RESTORE } as AppAction);
    });
}
