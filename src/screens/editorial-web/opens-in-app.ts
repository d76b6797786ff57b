import { isOwnWebLink } from '@/environment/web-links';

const CONTENT_PATH = /^https?:\/\/[^/]+\/(artwork|channel|member)\/./;

/** Whether a link leads to a work, a channel or a member of the service, which have pages in the app. */
export const opensInApp = (link: string) => isOwnWebLink(link) && CONTENT_PATH.test(link);
