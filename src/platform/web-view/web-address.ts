export const isWebAddress = (url: string): boolean => /^https?:\/\/./i.test(url);

/** Scheme, host and port; undefined if the text is no web address. */
export function getOrigin(url: string): string | undefined {
  if (!isWebAddress(url)) return undefined;
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
}

/** The phones' own message for a URL that can't be loaded. */
export const UNSUPPORTED_ADDRESS = 'Unsupported URL';

/** For browsers, which give no reason. */
export const UNREACHABLE_PAGE = 'The page can’t be reached';
