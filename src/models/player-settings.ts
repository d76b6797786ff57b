/** A daily time span with its own settings on an older player. */
export interface PlayerSchedulePreset {
  Name: string;
  IsChecked: boolean;
  /** Two digits each. */
  StartHour: string;
  StartMinute: string;
  EndHour: string;
  EndMinute: string;
  /** The same times as ISO texts on 1 January 1970 UTC. */
  StartTime: string;
  EndTime: string;
  Brightness: number | string;
  Volume: number | string;
  HdmiOff: boolean;
  ChannelsAreChecked: boolean;
  Channels?: (number | string)[] | null;
  [unknownToTheApp: string]: unknown;
}

interface Cover {
  IsChecked: boolean;
  /** Six hexadecimal digits, with or without "#". */
  Color: string;
  BGColor: string;
  ShowCredit: boolean;
}

/** The settings of an older player or of a group of them. They are saved whole: keep keys that the app doesn't know. */
export interface PlayerDeviceSettings {
  Info: {
    /** Set by the app to the id that was asked for. */
    id?: number | string;
    name?: string;
    location?: string;
    playerType?: string;
    Platform?: string;
    /** Present once the player has reported. */
    AppVersion?: string;
    ResourcesVersion?: string;
    OSVersion?: string;
    DeviceModel?: string;
    Width?: number;
    Height?: number;
    RefreshRate?: number;
    IP?: string;
  };
  Appearance: {
    /** A list, or its names joined by commas. */
    AvailableDisplayModes?: string[] | string;
    ChosenDisplayMode?: string;
    /** -1 follows the player's sensor. */
    RotationDegrees?: number;
    CoverRotation?: number;
    ChannelCover?: Cover;
    ArtworkCover?: Cover & { ShowDescription: boolean; ShowAWThumbnail: boolean };
    Brightness?: number | string;
    /** Present only while the app can set the volume. */
    VolumeIsChecked?: boolean;
    Volume?: number | string;
    VolumeMute?: boolean;
    ArtworkMatting?: { IsChecked: boolean; Color: string; MinPercents: string };
    OverscanActive?: boolean;
    OverscanX?: number | string;
    OverscanY?: number | string;
    alwaysDisplayLogo?: boolean;
    logoTitle?: {
      IsChecked: boolean;
      Text: string;
      Font?: string;
      Color: string;
      BGColor: string;
      FontSize: string;
    };
    AwCreditStrip?: {
      Mode: 'AUTO' | 'ALWAYS' | 'NONE' | 'START';
      Duration: { Start: number; End: number };
      Content: { Type: 'C' | 'Q' | 'C Q'; Url: string; Title: string };
    };
    QR?: { size: 'S' | 'M' | 'L' };
  };
  Schedule: PlayerSchedulePreset[];
  PlayerControls: {
    Lock?: {
      IsLocked: boolean;
      UseLockCode: boolean;
      LockCode: string;
      LockContent: boolean;
      LockSettings: boolean;
    };
    AgeRestriction?: { IsChecked: boolean; Value: 'T' | 'M' | 'A' };
    UpdateStatusInterval?: number | string;
    AlwaysOnMode?: boolean;
    StartOnBoot?: boolean;
  };
  Controls: { Remote: boolean; Touch: boolean; Voice: boolean; Camera: boolean };
  /** `Offset` is a sign, hours and minutes, such as "+05:30". */
  DateAndTime: { TimeZone: { IsChecked: boolean; Offset: string } };
  DeviceStorage: {
    /** Megabytes; 0 sets no limit. */
    DedicatedStorage: number;
    StoragePath: string;
    StorageOptions?: { Name: string; Path: string; FreeBytes?: number }[];
  };
  /** A playback time in seconds is `DTU` divided by its divider. */
  Advanced: {
    DTU: number;
    StaticImageDurationDivider: number;
    VideoDurationDivider: number;
    InteractiveDurationDivider?: number;
  };
}
