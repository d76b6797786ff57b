import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { isForYouLayout } from '@/store/for-you-layout';

/**
 * Whether the welcome screen comes before Home. Call it only when moving on: the layout that decides it is loaded after
 * the choice of themes.
 */
export const isWelcomeNext = isForYouLayout;

/** Last step of every way through the onboarding. */
export async function handleInitialRouteAfterSignup(
  navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>,
) {
  navigation.navigate('Home', { fromSignup: true });
}
