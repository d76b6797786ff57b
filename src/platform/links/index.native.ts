import { Linking } from 'react-native';

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Phones deliver a link once; on Android our change in `scripts/native` ensures that. */
export const forgetLaunchLink = (): void => undefined;

export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
