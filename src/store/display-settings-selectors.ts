import type { PlayerDeviceSettings, TvDeviceSettings } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';

import type { RemoteState } from './remote';

interface State {
  remote: RemoteState;
}

const isTv = ({ remote }: State) => detectTVType(remote.current.platform).isNewTVPlatform;

/** The settings of the steered older player or group, whose form differs from those of TVs; undefined for a TV. */
export const selectPlayerSettings = (
  state: State,
  copy: 'settings' | 'tempSettings' | 'prevSettings' = 'settings',
) => (isTv(state) ? undefined : (state.remote.current[copy] as PlayerDeviceSettings | undefined));

/** The settings of the steered TV; undefined for an older player or a group. */
export const selectTvSettings = (state: State) =>
  isTv(state) ? (state.remote.current.settings as TvDeviceSettings | undefined) : undefined;
