import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { isForYouLayout } from '@/store/for-you-layout';

/**
 * Whether the welcome comes before Home. Ask when the person moves on: the choice of themes has only just asked
 * for their layout.
 */
export const isWelcomeNext = isForYouLayout;

/** The end of every way through the onboarding. */
export async function handleInitialRouteAfterSignup(
  navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>,
) {
  navigation.navigate('Home', { fromSignup: true });
}
