import { NavigationService } from '@/routes/navigation-service';

const TAB_LABELS: Record<string, string | undefined> = {
  Home: 'Discover Tab',
  Search: 'Search Tab',
  MyArea: 'My Area Tab',
};

interface Arrival {
  /** The person went back to get here. */
  isBack?: boolean;
  /** Of the route that gained or lost the focus. */
  params?: { fromNotification?: boolean; fromDeeplink?: boolean };
}

interface State {
  index?: number;
  routes: { name: string; state?: State }[];
}

/**
 * The "Origin" of a visit whose route doesn't name one: "Back", or the current tab. Null when a notice or a
 * link opened the page, undefined outside the tabs.
 */
export function getNavigationOrigin({ isBack, params }: Arrival): string | null | undefined {
  const navigator = NavigationService.getNavigator();
  if (!navigator) return null;
  if (isBack) return 'Back';
  if (params?.fromNotification || params?.fromDeeplink) return null;

  let state = (navigator.getState() ?? navigator.getRootState()) as State | undefined;
  while (state) {
    const { name, state: nested }: State['routes'][number] = state.routes[state.index ?? 0];
    if (TAB_LABELS[name]) return TAB_LABELS[name];
    state = nested;
  }
  return undefined;
}
