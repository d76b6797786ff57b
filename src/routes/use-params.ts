import { type NavigationProp, useRoute } from '@react-navigation/native';

import type { RouteName } from './route-names';
import type { RouteParams } from './route-params';

const NONE = {};

/** The current route's params; an empty object if there are none. `_page` only sets the type. */
export const useParams = <Name extends RouteName>(_page: Name) =>
  (useRoute().params ?? NONE) as RouteParams[Name];

/** The type for `useNavigation` in a page that calls `setParams`. */
export type PageNavigation<Name extends RouteName> = NavigationProp<RouteParams, Name>;
