/** People leave out the scheme, which a browser needs. Nothing but web pages opens inside the app. */
export function toWebAddress(link: string): string {
  const address = link.trim();
  return /^https?:\/\//i.test(address) ? address : `https://${address.replace(/^\/+/, '')}`;
}
