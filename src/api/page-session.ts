/** The session in the storage of the service's own web pages, which look for it there. */
import { getURL } from '@/environment/environment';
import { forgetPageEntries } from '@/platform/page-storage';

export const PAGE_SESSION = {
  token: 'ngStorage-token',
  publicToken: 'ngStorage-publicToken',
  user: 'ngStorage-userDetails',
} as const;

export const forgetPageSession = () => forgetPageEntries(getURL(), Object.values(PAGE_SESSION));
