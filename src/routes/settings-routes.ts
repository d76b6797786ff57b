import { ROUTE_TREE } from './route-tree';

const { Remote, AppleTVRemote } = ROUTE_TREE.routes.RootStack.routes;
const { SettingsTabs, ...pages } = Remote.routes.Remote.routes.RemoteSettings.routes;

/** The screens that edit the settings and the content of an older player. */
export const PLAYER_SETTINGS_ROUTES = Object.keys({ ...SettingsTabs.routes, ...pages });

/** The screens that edit the settings of a TV app. */
export const TV_SETTINGS_ROUTES = Object.keys(AppleTVRemote.routes.AppleTVSettings.routes);
