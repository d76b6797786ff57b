/** Reads a value from the app's page in the phone's settings; iOS only. */
export const getSystemSetting = (_key: string): string | undefined => undefined;

/** Opens the app's page in the system settings; false if there is none. */
export const openAppSettings = async (): Promise<boolean> => false;
