import { closeRoutes } from './close-routes';
import { NavigationService } from './navigation-service';
import type { AreaName, RouteName } from './route-names';

interface OpenRoute {
  key: string;
  name: string;
  params?: { fromDeeplink?: boolean };
  state?: { index?: number; routes: OpenRoute[] };
}

/** The visible page, preceded by its parent routes. */
function getPath(): OpenRoute[] {
  const path: OpenRoute[] = [];
  const navigator = NavigationService.getNavigator();
  // As in `getCurrentRoute`: only `getState` has what isn't mounted yet.
  let state = (navigator?.getState() ?? navigator?.getRootState()) as OpenRoute['state'];
  while (state) {
    const route = state.routes[state.index ?? state.routes.length - 1];
    path.push(route);
    state = route.state;
  }
  return path;
}

/** Whether the visible page was opened by a link, and so perhaps by itself. */
export const isFromLink = () => getPath().some(({ params }) => params?.fromDeeplink);

/**
 * Whether the signed-out area is open. The last steps of a sign-up run there, too, though somebody is signed in by then.
 * The form for a new password doesn't count: it opens there for everybody, and holds up nothing.
 */
export function isInAuthArea() {
  const [area] = getPath();
  const isResetting = area?.state?.routes.some(({ name }) => name === ('UpdatePass' satisfies RouteName));
  return area?.name === ('AuthStack' satisfies AreaName) && !isResetting;
}

/** All forms of a sign-in and a sign-up lie above one of these. */
const FORMS: string[] = ['Login', 'SignUp', 'UpdatePass'] satisfies RouteName[];

/** Whether a visitor is signing in or up. "Landing" would close the forms, with all that was typed. */
export const isSigningIn = () =>
  Boolean(getPath()[0]?.state?.routes.some(({ name }) => FORMS.includes(name)));

const isInFront = (page: { key: string }) => getPath().some(({ key }) => key === page.key);

let isCoverOpen = () => false;

/** Registers a check for something that covers the tabs' pages without being one, such as the expanded player. */
export function watchCover(ask: () => boolean) {
  isCoverOpen = ask;
}

/** Remotes, and what opens from them, lie above the tabs and so above the cover. */
export const isInTabs = () => getPath().some(({ name }) => name === 'Tabs');
const isCovered = () => isCoverOpen() && isInTabs();

export type Way = typeof NavigationService;
/** Returns the navigation service while people are still on the same page, else undefined. */
export type Place = () => Way | undefined;

/**
 * Keeps a late reply from navigating after people have left the page. Call this before the `await`, and name
 * the result `here`, which the lint rule expects. Pass `isStillShown` where more than the page can change, as
 * in a pager.
 */
export function rememberPlace(
  isStillShown: () => boolean = () => true,
  page: { key: string } | undefined = getPath().at(-1),
): Place {
  const wasCovered = isCovered();
  const isThere = () => (!page || isInFront(page)) && (wasCovered || !isCovered()) && isStillShown();
  return () => (isThere() ? NavigationService : undefined);
}

/**
 * As `rememberPlace`, but called after the reply, with the page's key. Undefined while something covers the
 * page.
 */
export const fromPage = (key: string, isStillShown?: () => boolean) =>
  isCovered() ? undefined : rememberPlace(isStillShown, { key })();

/** As `rememberPlace`, for a form with several pages: moving between them doesn't count as leaving. */
export const rememberFlow = () => rememberPlace(undefined, getPath().at(-2));

/** For the few late replies that must navigate from any page: a followed link, the end of the session. */
export const fromAnywhere = NavigationService;

const REMOTES: string[] = ['Remote', 'AppleTVRemote'] satisfies RouteName[];

const isRemote = ({ name }: { name: string }) => REMOTES.includes(name);

/** The navigation service while the remote or its settings are in front, else undefined. */
export const fromRemote = () => (getPath().some(isRemote) ? NavigationService : undefined);

/** Closes remotes below other pages when their display is gone. */
export const closeCoveredRemotes = () => {
  const shown = getPath();
  closeRoutes((route) => isRemote(route) && !shown.some(({ key }) => key === route.key));
};
