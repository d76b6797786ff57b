import type { AreaName, ScreenName } from '@/routes/route-names';

import { SCREENS } from './screens';

const FIRST_SCREENS = { AuthStack: 'Landing', RootStack: 'Home' } as const;

/** Where people go from there, the likeliest first. */
const NEXT_SCREENS: Record<AreaName, ScreenName[]> = {
  AuthStack: ['Login', 'SignUp', 'Home'],
  RootStack: ['Search', 'MyArea', 'Artwork', 'Devozor', 'Member', 'Catalog', 'ArtworksCarousel', 'Menu'],
};

/** A failed download has its own face where the screen would be. */
async function load(name: ScreenName) {
  await SCREENS[name]?.load().catch(() => undefined);
}

export const loadFirstScreen = (area: AreaName) => load(FIRST_SCREENS[area]);

/** One after the other, so that what the person asks for meanwhile finds the line free. */
export async function loadNextScreens(area: AreaName) {
  for (const name of NEXT_SCREENS[area]) await load(name);
}
