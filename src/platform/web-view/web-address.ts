export const isWebAddress = (url: string): boolean => /^https?:\/\/./i.test(url);

/** Scheme, host and port; nothing when the text is no web address. */
export function getOrigin(url: string): string | undefined {
  if (!isWebAddress(url)) return undefined;
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
}

/** What the system itself says of an address that no page can come from. */
export const UNSUPPORTED_ADDRESS = 'Unsupported URL';

/** Said in browsers, which tell no reason. */
export const UNREACHABLE_PAGE = 'The page can’t be reached';
