import { type NavigationProp, useRoute } from '@react-navigation/native';

import type { RouteName } from './route-names';
import type { RouteParams } from './route-params';

const NONE = {};

/** What the page was opened with. Every page is opened without parameters somewhere, so that none may be there. */
export const useParams = <Name extends RouteName>(_page: Name) =>
  (useRoute().params ?? NONE) as RouteParams[Name];

/** For `useNavigation`, where a page changes its own parameters. */
export type PageNavigation<Name extends RouteName> = NavigationProp<RouteParams, Name>;
