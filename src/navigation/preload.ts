import type { AreaName, ScreenName } from '@/routes/route-names';
import { type RouteTarget, ROUTE_TREE } from '@/routes/route-tree';

import { componentFor } from './navigators';

const { Tabs } = ROUTE_TREE.routes.RootStack.routes;

type LoadedAhead = ScreenName | typeof Tabs;

const FIRST_PLACES: Record<AreaName, LoadedAhead[]> = { AuthStack: ['Landing'], RootStack: [Tabs, 'Home'] };

/** The screens that people open next from each area, the likeliest first. */
const NEXT_PLACES: Record<AreaName, LoadedAhead[]> = {
  AuthStack: ['Login', 'SignUp', Tabs, 'Home'],
  RootStack: ['Search', 'MyArea', 'Artwork', 'Devozor', 'Member', 'Catalog', 'ArtworksCarousel', 'Menu'],
};

/** Failures are ignored: the screen itself shows a failed download. */
async function load(place: RouteTarget) {
  const component = componentFor(place);
  if ('load' in component) await component.load().catch(() => undefined);
}

export const loadFirstScreen = (area: AreaName) => Promise.all(FIRST_PLACES[area].map(load));

/** One at a time, so that the person's own requests aren't slowed down. */
export async function loadNextScreens(area: AreaName) {
  for (const place of NEXT_PLACES[area]) await load(place);
}
