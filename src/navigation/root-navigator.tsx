import {
  createNavigatorFactory,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';

import type { AreaName } from '@/routes/route-names';
import { ROUTE_TREE } from '@/routes/route-tree';

import { allowSameNames } from './allow-same-names';
import { componentFor } from './navigators';
import { createRootRouter } from './root-router';

type SwitchProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  NavigationState,
  object,
  Record<string, never>,
  unknown
>;

if (__DEV__) allowSameNames();

const rootRouter = createRootRouter(ROUTE_TREE);

/** Shows one area of the app; the other isn't mounted. */
function Switch(props: SwitchProps) {
  const { state, descriptors, render } = useNavigationBuilder(rootRouter, props);
  return render(descriptors[state.routes[state.index].key].render());
}

const Areas = createNavigatorFactory(Switch)();

export function RootNavigator({ initialArea }: { initialArea: AreaName }) {
  return (
    <Areas.Navigator initialRouteName={initialArea}>
      {Object.entries(ROUTE_TREE.routes).map(([name, place]) => (
        <Areas.Screen key={name} name={name} component={componentFor(place)} />
      ))}
    </Areas.Navigator>
  );
}
