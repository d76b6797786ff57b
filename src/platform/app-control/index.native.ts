import { reloadAppAsync } from 'expo';

export async function restartApp(): Promise<void> {
  await reloadAppAsync();
}

/** Phones have no event before an app is closed. */
export const askBeforeClosing = () => () => undefined;

/** Phones have all files of their release. */
export const findUpdate = async (): Promise<(() => void) | undefined> => undefined;
