import type { Channel } from '@/models/channel';
import type {
  CurrentStatus,
  DeviceCurrentStatus,
  DisplayContent,
  DisplayDevice,
  DisplayGroup,
  PlayerDeviceSettings,
  PlaylistChannel,
  TvDeviceSettings,
} from '@/models/display';
import { parseToUTCDate } from '@/models/display-contact';
import { keepUnchanged } from '@/models/keep-unchanged';
import { getAWPathInPlaylist } from '@/models/player-playlist';
import { readEntries } from '@/platform/sent-json';

import { createAction, createReducer, type AppAction } from './build-slice';
import { reset } from './reset';

export const RECENTLY_DEVICES_LIMIT = 3;

type DeviceId = DisplayDevice['id'];
type DeviceSettings = PlayerDeviceSettings | TvDeviceSettings;

/** The display or the group that the person controls; empty when there is none. */
export interface CurrentDisplay extends Partial<Omit<DisplayDevice, 'id' | 'settings'>> {
  id?: DisplayDevice['id'] | DisplayGroup['id'];
  /** Only a group has these. */
  devices?: DisplayDevice[];
  settings?: DeviceSettings;
  /** The copy that a settings screen edits. */
  tempSettings?: DeviceSettings;
  /** The settings before the last save, to tell what it changed. */
  prevSettings?: DeviceSettings;
}

export interface RemoteStatus extends Omit<DeviceCurrentStatus, 'last_accessed'> {
  last_accessed?: Date | string;
}

/** A pressed card and its position: its picture is animated from there to the strip that shows what plays. */
export interface JumpingArtwork {
  x: number;
  y: number;
  width: number;
  height: number;
  thumbSrc?: string;
}

/** Status changes that show the result of a tap in advance: the display acts and reports later. */
export type StatusMark = AppAction[];

/** Until `expiryTime` (milliseconds) the display asks for no lock code. */
export interface CodeExemption {
  id: NonNullable<CurrentDisplay['id']>;
  expiryTime: number;
}

export interface LockParams {
  deviceCodeExemptions: CodeExemption[];
  /** Too many wrong codes: for a while none is accepted. */
  tryLater: boolean;
  isContentLockOverlayVisible: boolean;
}

export interface RemoteState {
  /** Group "0" holds the displays of no group; null until the list is loaded. */
  devices: DisplayGroup[] | null;
  current: CurrentDisplay;
  /** False while the settings come from storage: a lock may have been set since. */
  areSettingsFresh: boolean;
  /** What an older player or a group shows: as saved, and as it is being edited. */
  deviceContent: DisplayContent | null;
  tempDeviceContent: DisplayContent | null;
  /** `status` is what the remote shows: the display's last `report` with the `marks` applied. */
  status: RemoteStatus;
  report: RemoteStatus;
  marks: StatusMark[];
  keepAliveIntervalInSeconds: number | null;
  /** 1 (connected) to 4 (no communication); 0 until the first check. */
  connectionStage: number;
  jumpingAW: JumpingArtwork | null;
  lockParams: LockParams;
  /** The channel that an older player plays although it isn't in its own list. */
  externalData: Channel | null;
  /** Newest first. */
  recentDevices: DeviceId[];
  /** How often the hint about minimising the remote has been shown. */
  hintCounter: number;
}

const initialState: RemoteState = {
  devices: null,
  current: {},
  areSettingsFresh: false,
  deviceContent: null,
  tempDeviceContent: null,
  status: {},
  report: {},
  marks: [],
  keepAliveIntervalInSeconds: null,
  connectionStage: 0,
  jumpingAW: null,
  lockParams: { deviceCodeExemptions: [], tryLater: false, isContentLockOverlayVisible: true },
  externalData: null,
  recentDevices: [],
  hintCounter: 0,
};

export const setDevices = createAction<DisplayGroup[] | null>('SET_DEVICES');
export const setCurrent = createAction<CurrentDisplay>('SET_CURRENT');
export const setCurrentProps = createAction<CurrentDisplay>('SET_CURRENT_PROPS');
export const setSettings = createAction<DeviceSettings | null | undefined>('SET_SETTINGS');
export const setTempSettings = createAction<DeviceSettings | undefined>('SET_TEMP_SETTINGS');
export const setPrevSettings = createAction<DeviceSettings | undefined>('SET_PREV_SETTINGS');
export const setStatus = createAction<RemoteStatus>('SET_STATUS');
export const setCurrentStatus = createAction<CurrentStatus>('SET_CURRENT_STATUS');
export const addMark = createAction<StatusMark>('ADD_MARK');
export const removeMark = createAction<StatusMark>('REMOVE_MARK');
export const setAWCheckStatus = createAction(
  'SET_AW_CHECK_STATUS',
  (awID: number, channelID: number, setID: number | null = null, checkStatus: boolean) => ({
    awID,
    channelID,
    setID,
    checkStatus,
  }),
);
export const setCHCheckStatus = createAction(
  'SET_CH_CHECK_STATUS',
  (channelID: number, checkStatus: boolean) => ({
    channelID,
    checkStatus,
  }),
);
export const setKeepAliveInterval = createAction<number>('SET_KEEP_ALIVE_INTERVAL');
export const setConnectionStage = createAction<number>('SET_CONNECTION_STAGE');
export const setDeviceContent = createAction<DisplayContent | null>('SET_DEVICE_CONTENT');
export const setTempDeviceContent = createAction<DisplayContent | null>('SET_TEMP_DEVICE_CONTENT');
export const setJumpingAW = createAction<JumpingArtwork>('SET_JUMPING_AW');
export const setLockParams = createAction<LockParams>('SET_LOCK_PARAMS');
export const addDeviceToCodeExemptions = createAction<CodeExemption>('ADD_DEVICE_TO_CODE_EXEMPTIONS');
export const removeDeviceFromCodeExemptions = createAction<CodeExemption['id']>(
  'REMOVE_DEVICE_FROM_CODE_EXEMPTIONS',
);
export const setContentLockOverlayVisible = createAction<boolean>('SET_CONTENT_LOCK_OVERLAY_VISIBLE');
export const setDeviceName = createAction('SET_DEVICE_NAME', (deviceId: DeviceId, newName: string) => ({
  deviceId,
  newName,
}));
export const setExternalData = createAction<Channel | null>('SET_EXTERNAL_DATA');
export const updateRecentDevices = createAction<DeviceId>('UPDATE_RECENT_DEVICES');
export const removeFromRecentDevices = createAction<DeviceId>('REMOVE_FROM_RECENT_DEVICES');
export const increaseHintCounter = createAction('INCREASE_HINT_COUNTER');

const withCurrent = (state: RemoteState, fields: CurrentDisplay): RemoteState => ({
  ...state,
  current: { ...state.current, ...fields },
});

/** People rename displays on other devices, too: the list has the latest name. */
function underListedName(state: RemoteState): RemoteState {
  const { id, name } = state.current;
  const groups = state.devices ?? [];
  const listed = [...groups, ...groups.flatMap(({ devices }) => devices)].find((entry) => entry.id === id);
  return listed?.name && listed.name !== name ? withCurrent(state, { name: listed.name }) : state;
}

const withCurrentStatus = (state: RemoteState, fields: CurrentStatus): RemoteState => ({
  ...state,
  status: { ...state.status, current_status: { ...state.status.current_status, ...fields } },
});

const withLockParams = (state: RemoteState, fields: Partial<LockParams>): RemoteState => ({
  ...state,
  lockParams: { ...state.lockParams, ...fields },
});

const changeAt = <T>(list: T[], index: number, change: (entry: T) => T) =>
  list.map((entry, place) => (place === index ? change(entry) : entry));

type PlaylistEntry = PlaylistChannel['artworks'][number];

function checkAll<Entry extends PlaylistEntry>(entry: Entry, checked: boolean): Entry {
  return entry.is_artwork
    ? { ...entry, checked }
    : { ...entry, artworks: entry.artworks.map((artwork) => ({ ...artwork, checked })) };
}

/** Leaves out empty values: displays report them as null or 0, or not at all. */
const told = ({ current_status = {}, ...rest }: RemoteStatus) => ({
  ...rest,
  current_status: Object.fromEntries(Object.entries(current_status).filter(([, value]) => value)),
});

/** Applies the marks to the report, and drops those that it already confirms. */
function showReport(state: RemoteState, report: RemoteStatus, marks: StatusMark[]): RemoteState {
  let shown: RemoteState = { ...state, status: report };
  const open = marks.filter((mark) => {
    const marked = mark.reduce(remoteReducer, shown);
    const before = told(shown.status);
    const isOpen = keepUnchanged(before, told(marked.status)) !== before;
    shown = marked;
    return isOpen;
  });
  return { ...state, report, marks: open, status: keepUnchanged(state.status, shown.status) };
}

export const remoteReducer = createReducer(initialState, (on) => {
  on(setDevices, (state, devices) => underListedName({ ...state, devices }));
  // Resets everything that belongs to the previous display, including its lock code exemption.
  on(setCurrent, ({ devices, recentDevices, hintCounter }, current) =>
    underListedName({
      ...initialState,
      devices,
      recentDevices,
      hintCounter,
      current,
      areSettingsFresh: Boolean(current.settings),
    }),
  );
  on(setCurrentProps, withCurrent);
  on(setSettings, (state, settings) =>
    // Ignores late settings of a display that is no longer selected.
    settings?.Info?.id != null && settings.Info.id === state.current.id
      ? withCurrent({ ...state, areSettingsFresh: true }, { settings })
      : state,
  );
  on(setTempSettings, (state, tempSettings) => withCurrent(state, { tempSettings }));
  on(setPrevSettings, (state, prevSettings) => withCurrent(state, { prevSettings }));

  on(setStatus, (state, status) => {
    const last_accessed = parseToUTCDate(status.last_accessed);
    return showReport(state, { ...status, last_accessed }, state.marks);
  });
  on(addMark, (state, mark) => ({
    ...mark.reduce(remoteReducer, state),
    marks: [...state.marks, mark],
  }));
  on(removeMark, (state, mark) =>
    state.marks.includes(mark)
      ? showReport(
          state,
          state.report,
          state.marks.filter((other) => other !== mark),
        )
      : state,
  );
  on(setCurrentStatus, withCurrentStatus);
  on(setAWCheckStatus, (state, { awID, channelID, setID, checkStatus }) => {
    const playlist = state.status.current_status?.Playlist ?? [];
    const path = getAWPathInPlaylist(playlist, awID, channelID, setID);
    if (!path) return state;
    const { channelIndex, setIndex, awIndex } = path;
    const check = <Entry extends PlaylistEntry>(list: Entry[]) =>
      changeAt(list, awIndex, (entry) => checkAll(entry, checkStatus));
    return withCurrentStatus(state, {
      Playlist: changeAt(playlist, channelIndex, (channel) => ({
        ...channel,
        artworks:
          setIndex === false
            ? check(channel.artworks)
            : changeAt(channel.artworks, setIndex, (set) =>
                set.is_artwork ? set : { ...set, artworks: check(set.artworks) },
              ),
      })),
    });
  });
  on(setCHCheckStatus, (state, { channelID, checkStatus }) => {
    const playlist = state.status.current_status?.Playlist;
    if (!playlist?.some((channel) => channel.original_id === channelID)) return state;
    const check = (channel: PlaylistChannel) => ({
      ...channel,
      artworks: channel.artworks?.map((entry) => checkAll(entry, checkStatus)),
    });
    return withCurrentStatus(state, {
      Playlist: playlist.map((channel) => (channel.original_id === channelID ? check(channel) : channel)),
    });
  });

  on(setKeepAliveInterval, (state, keepAliveIntervalInSeconds) => ({ ...state, keepAliveIntervalInSeconds }));
  on(setConnectionStage, (state, connectionStage) => ({ ...state, connectionStage }));
  on(setDeviceContent, (state, deviceContent) => ({ ...state, deviceContent }));
  on(setTempDeviceContent, (state, tempDeviceContent) => ({ ...state, tempDeviceContent }));
  on(setJumpingAW, (state, jumpingAW) => ({ ...state, jumpingAW }));
  on(setExternalData, (state, externalData) => ({ ...state, externalData }));
  on(increaseHintCounter, (state) => ({ ...state, hintCounter: state.hintCounter + 1 }));

  on(setLockParams, (state, lockParams) => ({ ...state, lockParams }));
  on(addDeviceToCodeExemptions, (state, exemption) =>
    withLockParams(state, { deviceCodeExemptions: [...state.lockParams.deviceCodeExemptions, exemption] }),
  );
  on(removeDeviceFromCodeExemptions, (state, id) =>
    withLockParams(state, {
      deviceCodeExemptions: state.lockParams.deviceCodeExemptions.filter((exemption) => exemption.id !== id),
    }),
  );
  on(setContentLockOverlayVisible, (state, isContentLockOverlayVisible) =>
    withLockParams(state, { isContentLockOverlayVisible }),
  );

  on(setDeviceName, (state, { deviceId, newName }) => {
    if (!state.devices) return state;
    const rename = (device: DisplayDevice) =>
      device.id === deviceId ? { ...device, name: newName } : device;
    return underListedName({
      ...state,
      devices: readEntries(state.devices, (group) => ({
        ...group,
        devices: readEntries(group.devices, rename),
      })),
    });
  });
  on(updateRecentDevices, (state, id) => {
    if (state.recentDevices[0] === id) return state;
    const others = state.recentDevices.filter((recent) => recent !== id);
    return { ...state, recentDevices: [id, ...others].slice(0, RECENTLY_DEVICES_LIMIT) };
  });
  on(removeFromRecentDevices, (state, id) => ({
    ...state,
    recentDevices: state.recentDevices.filter((recent) => recent !== id),
  }));
  on(reset, () => initialState);
});
