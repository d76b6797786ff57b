import { closeRoutes } from './close-routes';
import { NavigationService } from './navigation-service';
import type { RouteName } from './route-names';

interface OpenRoute {
  key: string;
  name: string;
  state?: { index?: number; routes: OpenRoute[] };
}

/** The shown page, and before it all that it stands in. */
function getPath(): OpenRoute[] {
  const path: OpenRoute[] = [];
  const navigator = NavigationService.getNavigator();
  // As for the current route: only this one also holds what isn't mounted yet.
  let state = (navigator?.getState() ?? navigator?.getRootState()) as OpenRoute['state'];
  while (state) {
    const route = state.routes[state.index ?? state.routes.length - 1];
    path.push(route);
    state = route.state;
  }
  return path;
}

const isInFront = (page: { key: string }) => getPath().some(({ key }) => key === page.key);

let isCovered = () => false;

/** What covers every page without being one, such as the unfolded player, tells so here. */
export function watchCover(ask: () => boolean) {
  isCovered = ask;
}

export type Way = typeof NavigationService;
/** The way to other pages while people are still where they were, and nothing afterwards. */
export type Place = () => Way | undefined;

/**
 * People go on while they wait, and a late answer must not lead them away from where they are by then. Call this before
 * the wait, and name the result `here`: lint knows it by that name. Where more than the page can change, as in a pager,
 * `isStillShown` tells.
 */
export function rememberPlace(
  isStillShown: () => boolean = () => true,
  page: { key: string } | undefined = getPath().at(-1),
): Place {
  const wasCovered = isCovered();
  const isThere = () => (!page || isInFront(page)) && (wasCovered || !isCovered()) && isStillShown();
  return () => (isThere() ? NavigationService : undefined);
}

/** The way on from a page, for those who ask only when the answer is there. What unfolds over the page covers it. */
export const fromPage = (key: string, isStillShown?: () => boolean) =>
  isCovered() ? undefined : rememberPlace(isStillShown, { key })();

/** As `rememberPlace`, for a form that has pages of its own for what it holds: any of them will do. */
export const rememberFlow = () => rememberPlace(undefined, getPath().at(-2));

/** For the few answers that must lead on wherever people are: a link that they followed, the end of their session. */
export const fromAnywhere = NavigationService;

const REMOTES: string[] = ['Remote', 'AppleTVRemote'] satisfies RouteName[];

const isRemote = ({ name }: { name: string }) => REMOTES.includes(name);

/** The way on from the remote of the steered display, or from its settings; none while people are somewhere else. */
export const fromRemote = () => (getPath().some(isRemote) ? NavigationService : undefined);

/** A remote must not wait below other pages for a display that has gone. */
export const closeCoveredRemotes = () => {
  const shown = getPath();
  closeRoutes((route) => isRemote(route) && !shown.some(({ key }) => key === route.key));
};
