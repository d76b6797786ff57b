import { toMediaAddress } from '@/environment/media-address';

/** Links of pictures and films come without a scheme ("//host/path"); this one can be opened. */
export function normilizeLink(link: string): string;
export function normilizeLink(link: string | null | undefined): string | undefined;
export function normilizeLink(link: string | null | undefined) {
  if (link == null) return undefined;
  // A broken record may hold something else.
  return typeof link === 'string' ? toMediaAddress(link) : '';
}
