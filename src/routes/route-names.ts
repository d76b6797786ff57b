import type { ROUTE_TREE } from './route-tree';

type NamesIn<Place> = Place extends { routes: infer Routes }
  ? Extract<keyof Routes, string> | { [Name in keyof Routes]: NamesIn<Routes[Name]> }[keyof Routes]
  : never;

type ScreensIn<Place> = Place extends string
  ? Place
  : Place extends { screen: infer Screen }
    ? Screen
    : Place extends { routes: infer Routes }
      ? { [Name in keyof Routes]: ScreensIn<Routes[Name]> }[keyof Routes]
      : never;

/** Every name that a move can go to. */
export type RouteName = NamesIn<typeof ROUTE_TREE>;

/** Every screen that the route tree shows. */
export type ScreenName = ScreensIn<typeof ROUTE_TREE>;

export type AreaName = keyof (typeof ROUTE_TREE)['routes'];
