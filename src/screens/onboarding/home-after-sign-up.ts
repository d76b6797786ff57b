import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/** The end of every way through the onboarding. */
export async function handleInitialRouteAfterSignup(
  navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>,
) {
  navigation.navigate('Home', { fromSignup: true });
}
