import type { DisplayPlatform, PlayerDeviceSettings } from '@/models/display';
import type { StoredTvSettings } from '@/models/tv-settings';

const LOCK_CODE = '4321';

/** Default settings of an older player or a group. */
export function playerSettings(
  name: string,
  location: string,
  platform: DisplayPlatform,
  { isLocked = false, appVersion }: { isLocked?: boolean; appVersion?: string } = {},
): PlayerDeviceSettings {
  const isTizen = platform === 'tizen';
  return {
    Info: {
      name,
      location,
      playerType: 'private',
      Platform: isTizen ? 'Tizen-5.0' : 'Minix-U9',
      AppVersion: appVersion ?? (isTizen ? '3.4.12' : '2.9.3'),
      ResourcesVersion: '118',
      OSVersion: isTizen ? '5.0' : 'Android 6.0.1',
      DeviceModel: isTizen ? 'QM55R' : 'NEO U9-H',
      Width: 3840,
      Height: 2160,
      RefreshRate: 60,
      IP: '192.168.1.24',
    },
    Appearance: {
      AvailableDisplayModes: ['3840x2160', '1920x1080', '1280x720'],
      ChosenDisplayMode: '3840x2160',
      RotationDegrees: 0,
      CoverRotation: 0,
      ChannelCover: { IsChecked: true, Color: 'FFFFFF', BGColor: '000000', ShowCredit: true },
      ArtworkCover: {
        IsChecked: false,
        Color: 'FFFFFF',
        BGColor: '000000',
        ShowDescription: true,
        ShowAWThumbnail: true,
        ShowCredit: true,
      },
      Brightness: 80,
      VolumeIsChecked: true,
      Volume: 35,
      VolumeMute: false,
      ArtworkMatting: { IsChecked: false, Color: 'FFFFFF', MinPercents: '10' },
      OverscanActive: false,
      OverscanX: 0,
      OverscanY: 0,
      alwaysDisplayLogo: false,
      logoTitle: {
        IsChecked: false,
        Text: '',
        Font: 'Poppins',
        Color: '#FFFFFF',
        BGColor: '#000000',
        FontSize: '24',
      },
      AwCreditStrip: {
        Mode: 'AUTO',
        Duration: { Start: 10, End: 10 },
        Content: { Type: 'C Q', Url: '', Title: '' },
      },
      QR: { size: 'M' },
    },
    Schedule: [
      {
        Name: 'Night',
        IsChecked: false,
        StartHour: '23',
        StartMinute: '00',
        EndHour: '07',
        EndMinute: '00',
        StartTime: '1970-01-01T23:00:00.000Z',
        EndTime: '1970-01-01T07:00:00.000Z',
        Brightness: 10,
        Volume: 0,
        HdmiOff: true,
        ChannelsAreChecked: false,
        Channels: [],
      },
    ],
    PlayerControls: {
      Lock: {
        IsLocked: isLocked,
        UseLockCode: isLocked,
        LockCode: isLocked ? LOCK_CODE : '',
        LockContent: isLocked,
        LockSettings: isLocked,
      },
      AgeRestriction: { IsChecked: false, Value: 'M' },
      UpdateStatusInterval: 60,
      AlwaysOnMode: true,
      StartOnBoot: true,
    },
    Controls: { Remote: true, Touch: false, Voice: false, Camera: false },
    DateAndTime: { TimeZone: { IsChecked: false, Offset: '+01:00' } },
    DeviceStorage: {
      DedicatedStorage: 0,
      StoragePath: '/internal',
      StorageOptions: [
        { Name: 'Internal storage', Path: '/internal', FreeBytes: 9_663_676_416 },
        { Name: 'USB drive', Path: '/usb', FreeBytes: 53_687_091_200 },
      ],
    },
    Advanced: {
      DTU: 3600,
      StaticImageDurationDivider: 60,
      VideoDurationDivider: 30,
      InteractiveDurationDivider: 12,
    },
  };
}

const TV_INFO: Partial<Record<DisplayPlatform, object>> = {
  tvOS: { DeviceModel: 'AppleTV14,1', OSVersion: '17.4', Width: '3840', Height: '2160' },
  webOS: { DeviceModel: 'OLED55C3', OSVersion: '8.2.0', Width: '3840', Height: '2160' },
  androidTV: { DeviceModel: 'Frame 43', OSVersion: '12', Width: '1920', Height: '1080' },
  tizenAATV: { DeviceModel: 'QE65LS03', OSVersion: '7.0', Width: '3840', Height: '2160' },
};

const createPreset = (
  id: string,
  name: string,
  from: number,
  to: number,
  days: string[],
  channel: number,
) => ({
  id,
  name,
  enabled: 'true',
  startHour: String(from),
  startMinute: '0',
  endHour: String(to),
  endMinute: '0',
  daysOfWeek: days,
  brightness: '80',
  volume: '20',
  channels: [String(channel)],
  lastModified: '1700000000000',
});

interface TvSpecialties {
  isLocked?: boolean | 'settings';
  appVersion?: string;
  morningChannel?: number;
  channelOfTheDay?: number;
}

/** Default settings of a TV app; all values are strings. */
export function tvSettings(
  name: string,
  platform: DisplayPlatform,
  { isLocked = false, appVersion = '2.8.0', morningChannel, channelOfTheDay }: TvSpecialties = {},
): StoredTvSettings {
  const lockFlag = String(Boolean(isLocked));
  const movement = { enabled: 'true', speed: '1', zoom: '1.15', zoomEnabled: 'true', animateFrom: 'CENTER' };
  const hour = new Date().getHours();
  return {
    Info: { name, AppVersion: appVersion, ...TV_INFO[platform] },
    Appearance: {},
    appearance: {
      imagePlaybackDuration: '60',
      videoPlaybackDuration: '120',
      imageKenBurnsParams: movement,
      videoKenBurnsParams: { ...movement, enabled: 'false' },
      kenBurnsDebug: 'false',
      muted: 'false',
      skipSensitiveContent: 'false',
      matting: { enabled: 'false', matSize: '10', matColor: '#000000' },
      rotationDegrees: '0',
      hideDiscover: 'false',
      logoVisible: 'AUTO_HIDE',
      qrCodeVisible: 'AUTO_HIDE',
      creditsVisible: 'AUTO_HIDE',
      infoMode: 'AUTO_HIDE',
      playbackMode: 'NONE',
      imageResizeMode: 'fit',
      videoResizeMode: 'fit',
    },
    schedule: [
      ...(morningChannel
        ? [createPreset('breakfast', 'Breakfast', 6, 9, ['1', '2', '3', '4', '5'], morningChannel)]
        : []),
      ...(channelOfTheDay
        ? [
            createPreset(
              'opening-hours',
              'Opening Hours',
              (hour + 23) % 24,
              (hour + 12) % 24,
              ['7', '1', '2', '3', '4', '5', '6'],
              channelOfTheDay,
            ),
          ]
        : []),
    ],
    lock: {
      isLocked: lockFlag,
      useLockCode: lockFlag,
      lockContent: String(isLocked === true),
      lockSettings: lockFlag,
      lockRemote: 'false',
      lockCode: isLocked ? LOCK_CODE : '',
    },
    downloads: { autoDownload: 'false' },
  };
}
