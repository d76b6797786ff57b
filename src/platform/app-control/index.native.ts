import { reloadAppAsync } from 'expo';

export async function restartApp(): Promise<void> {
  await reloadAppAsync();
}

/** Phones tell no app that it is about to end. */
export const askBeforeClosing = () => () => undefined;
