import { askWindow } from '@/platform/answer-window';

/**
 * Sign-in with accounts of other providers. In browsers a page of the local service replaces the providers' windows;
 * there one chooses who signs in, or how it fails.
 */
export interface SocialAccount {
  /** The person's id at the provider. */
  oid: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  /** The token with which the service verifies the sign-in. */
  accessToken: string;
}

/** Apple sends the e-mail address and the name only at the first sign-in with this app. */
export interface AppleAccount extends SocialAccount {
  identityToken?: string;
}

/** "needsTracking" if the tracking permission is missing, which Facebook requires. */
export type FacebookAnswer = 'agreed' | 'declined' | 'needsTracking';

/** This app's client ids at Google. */
export interface GoogleClient {
  webClientId: string;
  iosClientId: string;
}

/** This app's client id at Apple for web sign-ins, and the URL that receives Apple's response. */
export interface AppleWebClient {
  clientId: string;
  redirectUri: string;
}

interface Answer {
  source: 'orvo-social';
  result: 'granted' | 'denied' | 'failed';
  profile?: Omit<SocialAccount, 'oid'> & { id: string };
}

/** Resolves with undefined if the user declines; rejects if the sign-in fails. */
async function ask(provider: string): Promise<SocialAccount | undefined> {
  const answer = await askWindow<Answer>(`/social/${provider}`, 'orvo-social');
  if (answer?.result === 'failed') throw new Error(`${provider} failed`);
  if (!answer?.profile) return undefined;
  const { id, ...account } = answer.profile;
  return { oid: id, ...account };
}

let facebookAccount: SocialAccount | undefined;

/** After "agreed", `readFacebookAccount` returns the account. Rejects if the sign-in fails. */
export async function openFacebookLogin(): Promise<FacebookAnswer> {
  facebookAccount = await ask('facebook');
  return facebookAccount ? 'agreed' : 'declined';
}

export async function readFacebookAccount(): Promise<SocialAccount> {
  if (!facebookAccount) throw new Error('Nobody has signed in with Facebook');
  return facebookAccount;
}

/** Resolves with undefined if the user declines; rejects if the sign-in fails. */
export const askGoogle = (_client: GoogleClient): Promise<SocialAccount | undefined> => ask('google');

/**
 * "stopped" if the user or Apple ended it, which needs no message; undefined if Apple sent no response. Rejects on
 * other errors.
 */
export async function askApple(_client: AppleWebClient): Promise<AppleAccount | 'stopped' | undefined> {
  return (await ask('apple').catch(() => undefined)) ?? 'stopped';
}
