import { getAPI } from './environment';

/** Gives the service's "//host/path" the scheme of the service itself: http only where that runs locally. */
export function toMediaAddress(link: string): string {
  return link.startsWith('//') ? getAPI().split('//')[0] + link : link;
}
