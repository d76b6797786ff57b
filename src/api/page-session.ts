/** Storage keys under which the service's own web pages look for the session. */
import { getURL } from '@/environment/environment';
import { forgetPageEntries } from '@/platform/page-storage';

export const PAGE_SESSION = {
  token: 'ngStorage-token',
  publicToken: 'ngStorage-publicToken',
  user: 'ngStorage-userDetails',
} as const;

export const forgetPageSession = () => forgetPageEntries(getURL(), Object.values(PAGE_SESSION));
