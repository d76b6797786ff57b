/** What the phone's own settings hold for this app; only iOS has such a store. */
export const getSystemSetting = (_key: string): string | undefined => undefined;
