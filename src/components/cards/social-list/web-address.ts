/** Adds a missing scheme. Schemes other than http(s) get it, too: only web pages may open inside the app. */
export function toWebAddress(link: string): string {
  const address = link.trim();
  return /^https?:\/\//i.test(address) ? address : `https://${address.replace(/^\/+/, '')}`;
}
