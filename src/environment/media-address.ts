import { getAPI, getBranchENV } from './environment';
import { MEDIA_ORIGINS } from './settings';

/** Gives the service's "//host/path" the scheme of the service itself: http only where that runs locally. */
export function toMediaAddress(link: string): string {
  return link.startsWith('//') ? getAPI().split('//')[0] + link : link;
}

/** The same file on the second host; undefined where the environment has none, or the address is there already. */
export function getCloudflareURL(address: string): string | undefined {
  const origins = (MEDIA_ORIGINS as Partial<Record<string, { media: string; cdn: string }>>)[getBranchENV()];
  const second = origins && address.replace(origins.media, origins.cdn);
  return second === address ? undefined : second;
}
