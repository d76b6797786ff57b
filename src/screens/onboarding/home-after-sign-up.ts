import type { NavigationProp } from '@react-navigation/native';

import type { RouteParams } from '@/routes/route-params';
import { isForYouLayout } from '@/store/for-you-layout';

/** Whether the welcome screen comes next. Call it late: the layout that decides it loads after the choice of themes. */
export const isWelcomeNext = isForYouLayout;

/** Last step of every way through the onboarding. */
export async function handleInitialRouteAfterSignup(
  navigation: Pick<NavigationProp<RouteParams>, 'navigate'>,
) {
  navigation.navigate('Home', { fromSignup: true });
}
