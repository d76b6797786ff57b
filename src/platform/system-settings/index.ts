/** What the phone's own settings hold for this app; only iOS has such a store. */
export const getSystemSetting = (_key: string): string | undefined => undefined;

/** Opens the app's own page of the system's settings; false where there is none. */
export const openAppSettings = async (): Promise<boolean> => false;
