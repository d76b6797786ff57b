import { useRoute } from '@react-navigation/native';

import { Text } from '@/components/basics/text/text';

/** For tests of the navigators: every screen shows its route's name as a heading. */
function NamedScreen() {
  return <Text role="heading">{useRoute().name}</Text>;
}

export const SCREENS = new Proxy({}, { get: () => NamedScreen });
