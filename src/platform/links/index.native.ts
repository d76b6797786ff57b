import { Linking, Platform } from 'react-native';

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** Facebook's or Google's answer to a sign-in, with its token or code: only their own clients need it. */
const isSignInAnswer = (url: string) => /^(fb\d|com\.googleusercontent\.)/.test(url);

let isLaunchLinkTaken = false;

/**
 * iOS names the launch link for as long as the app runs, and can give the running app a new window, which starts the
 * screens anew. On Android, our change in `scripts/native` replaces a link that was used.
 */
export async function getLaunchLink(): Promise<string | null> {
  if (Platform.OS === 'ios' && isLaunchLinkTaken) return null;
  isLaunchLinkTaken = true;
  const link = await Linking.getInitialURL();
  return link && isSignInAnswer(link) ? null : link;
}

/** Phones deliver a link once. */
export const forgetLaunchLink = (): void => undefined;

export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (!isSignInAnswer(url)) listener(url);
  });
  return () => subscription.remove();
}
