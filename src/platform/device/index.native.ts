import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import type { DeviceType } from './index';

export type { DeviceType };

function readDeviceType(): DeviceType {
  if (Device.deviceType === Device.DeviceType.TABLET) return 'Tablet';
  return Device.deviceType === Device.DeviceType.DESKTOP ? 'Desktop' : 'Handset';
}

export const deviceType: DeviceType = readDeviceType();

export async function getUniqueId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? '';
}

export async function isEmulator(): Promise<boolean> {
  return !Device.isDevice;
}

export async function getInstallerPackageName(): Promise<string> {
  if (Platform.OS === 'ios') {
    const release = await Application.getIosApplicationReleaseTypeAsync();
    return Application.ApplicationReleaseType[release];
  }
  const referrer = await Application.getInstallReferrerAsync().catch(() => null);
  return referrer ? 'com.android.vending' : 'unknown';
}
