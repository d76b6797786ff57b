import { toMediaAddress } from '@/environment/media-address';

/** Completes the link of a picture or film, which comes without a scheme ("//host/path"). */
export function normilizeLink(link: string): string;
export function normilizeLink(link: string | null | undefined): string | undefined;
export function normilizeLink(link: string | null | undefined) {
  if (link == null) return undefined;
  // A broken record may hold something else.
  return typeof link === 'string' ? toMediaAddress(link) : '';
}
