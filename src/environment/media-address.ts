import { getAPI, getBranchENV } from './environment';
import { MEDIA_ORIGINS } from './settings';

/** Adds the scheme to the service's "//host/path" URLs: that of the API, which is http only for a local service. */
export function toMediaAddress(link: string): string {
  return link.startsWith('//') ? getAPI().split('//')[0] + link : link;
}

/** The URL of the same file on the CDN; undefined if the environment has none, or the URL is on it already. */
export function getCloudflareURL(address: string): string | undefined {
  const origins = (MEDIA_ORIGINS as Partial<Record<string, { media: string; cdn: string }>>)[getBranchENV()];
  const second = origins && address.replace(origins.media, origins.cdn);
  return second === address ? undefined : second;
}
