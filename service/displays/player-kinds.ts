import type { PlayerDeviceSettings, PlayerSchedulePreset } from '@/models/display';

const MEGABYTE = 1024 ** 2;

/** A preset that starts and ends the given number of hours from now. */
function presetAround(
  from: number,
  to: number,
  fields: Partial<PlayerSchedulePreset> = {},
): PlayerSchedulePreset {
  const hour = new Date().getHours() + 24;
  const [start, end] = [from, to].map((offset) => String((hour + offset) % 24).padStart(2, '0'));
  return {
    Name: 'Opening Hours',
    IsChecked: true,
    StartHour: start,
    StartMinute: '00',
    EndHour: end,
    EndMinute: '00',
    StartTime: `1970-01-01T${start}:00:00.000Z`,
    EndTime: `1970-01-01T${end}:00:00.000Z`,
    Brightness: 90,
    Volume: 15,
    HdmiOff: false,
    ChannelsAreChecked: false,
    Channels: [],
    ...fields,
  };
}

/** One preset every three hours. The current one gets a channel that the owner follows. */
const busyDay = () =>
  ['Opening', 'Morning', 'Noon', 'Coffee', 'Evening', 'Concert', 'Closing'].map((Name, place) => ({
    ...presetAround(3 * place - 1, 3 * place + 1, { Name }),
    ...(place === 0 && { ChannelsAreChecked: true }),
  }));

/** Settings as players of different ages and makers report them. */
export const PLAYER_KINDS = {
  scheduled: (settings) => ({ ...settings, Schedule: [...settings.Schedule, presetAround(-1, 2)] }),
  busy: (settings) => ({ ...settings, Schedule: busyDay() }),
  /** Has no settings for covers, credits, filters and storage; its presets overlap. */
  firstOfItsKind: ({ Appearance, PlayerControls, DeviceStorage, ...settings }) => {
    const { ChannelCover, ArtworkCover, AwCreditStrip, QR, ...appearance } = Appearance;
    const { AgeRestriction, ...controls } = PlayerControls;
    const { StorageOptions, ...storage } = DeviceStorage;
    const { Width, Height, IP, ...info } = settings.Info;
    return {
      ...settings,
      Info: info,
      Schedule: [presetAround(3, 5, { Name: 'Early' }), presetAround(4, 6, { Name: 'Late' })],
      Appearance: { ...appearance, AvailableDisplayModes: '1920x1080,1280x720' },
      PlayerControls: controls,
      DeviceStorage: storage,
    };
  },
  /** From a maker whose settings the app knows only in part. */
  custom: (settings) => ({
    ...settings,
    // 1740 seconds; the division gives a long fraction.
    Advanced: { ...settings.Advanced, StaticImageDurationDivider: 3600 / 1740, Fade: 3 },
    Maker: { Wall: 'north' },
    DeviceStorage: {
      ...settings.DeviceStorage,
      StorageOptions: [{ Name: 'Card', Path: '/internal', FreeBytes: 400 * MEGABYTE }],
    },
  }),
  large: (settings) => ({
    ...settings,
    DeviceStorage: {
      ...settings.DeviceStorage,
      StorageOptions: [{ Name: 'Disk', Path: '/internal', FreeBytes: 2 * 1024 ** 2 * MEGABYTE }],
    },
  }),
} satisfies Record<string, (settings: PlayerDeviceSettings) => PlayerDeviceSettings>;
