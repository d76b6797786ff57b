import type { PlayerDeviceSettings, PlayerSchedulePreset } from '@/models/display';

const MEGABYTE = 1024 ** 2;

/** A preset that began an hour ago and ends in two. */
function runningPreset(): PlayerSchedulePreset {
  const hour = new Date().getHours();
  const [start, end] = [hour + 23, hour + 2].map((value) => String(value % 24).padStart(2, '0'));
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
  };
}

/** Players differ in age and make, and so do the settings that they report. */
export const PLAYER_KINDS = {
  scheduled: (settings) => ({ ...settings, Schedule: [...settings.Schedule, runningPreset()] }),
  /** Knows no covers, credits, filters and storages. */
  firstOfItsKind: ({ Appearance, PlayerControls, DeviceStorage, ...settings }) => {
    const { ChannelCover, ArtworkCover, AwCreditStrip, QR, ...appearance } = Appearance;
    const { AgeRestriction, ...controls } = PlayerControls;
    const { StorageOptions, ...storage } = DeviceStorage;
    const { Width, Height, IP, ...info } = settings.Info;
    return {
      ...settings,
      Info: info,
      Appearance: { ...appearance, AvailableDisplayModes: '1920x1080,1280x720' },
      PlayerControls: controls,
      DeviceStorage: storage,
    };
  },
  /** Of a maker that the app knows little about. */
  custom: (settings) => ({
    ...settings,
    // 1740 seconds, as the division leaves them.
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
