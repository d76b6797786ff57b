import { askWindow } from '@/platform/answer-window';

/**
 * Accounts elsewhere that people sign in with. In the browser a page of the local service takes the place of the
 * providers' windows: there one chooses who signs in, or how it fails.
 */
export interface SocialAccount {
  /** The person's id at the provider. */
  oid: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  /** What the service can check the sign-in with. */
  accessToken: string;
}

/** Apple tells the e-mail address and the name only at the first sign-in with this app. */
export interface AppleAccount extends SocialAccount {
  identityToken?: string;
}

/** "needsTracking" when the phone forbids what Facebook asks for. */
export type FacebookAnswer = 'agreed' | 'declined' | 'needsTracking';

/** This app's names at Google. */
export interface GoogleClient {
  webClientId: string;
  iosClientId: string;
}

/** This app's name at Apple where a web page signs in, and the address that takes Apple's answer. */
export interface AppleWebClient {
  clientId: string;
  redirectUri: string;
}

interface Answer {
  source: 'orvo-social';
  result: 'granted' | 'denied' | 'failed';
  profile?: Omit<SocialAccount, 'oid'> & { id: string };
}

/** Nothing when the person declines; rejects when the sign-in fails. */
async function ask(provider: string): Promise<SocialAccount | undefined> {
  const answer = await askWindow<Answer>(`/social/${provider}`, 'orvo-social');
  if (answer?.result === 'failed') throw new Error(`${provider} failed`);
  if (!answer?.profile) return undefined;
  const { id, ...account } = answer.profile;
  return { oid: id, ...account };
}

let facebookAccount: SocialAccount | undefined;

/** The account is read after the person has agreed. Rejects when the sign-in fails. */
export async function openFacebookLogin(): Promise<FacebookAnswer> {
  facebookAccount = await ask('facebook');
  return facebookAccount ? 'agreed' : 'declined';
}

export async function readFacebookAccount(): Promise<SocialAccount> {
  if (!facebookAccount) throw new Error('Nobody has signed in with Facebook');
  return facebookAccount;
}

/** Nothing when the person declines; rejects when the sign-in fails. */
export const askGoogle = (_client: GoogleClient): Promise<SocialAccount | undefined> => ask('google');

/**
 * "stopped" when the person or Apple ended it, which needs no message; nothing when Apple gave no answer.
 * Rejects when it breaks otherwise.
 */
export async function askApple(_client: AppleWebClient): Promise<AppleAccount | 'stopped' | undefined> {
  return (await ask('apple').catch(() => undefined)) ?? 'stopped';
}
