/*
 * Builds the query from the route's params and picks the path by whether the upload comes from
 * WalletConnect.
 */
import { getURL } from '@/environment/environment';
import type { RouteParams } from '@/routes/route-params';

export type UploadParams = RouteParams['AWUploadWebView'];

/** URL of the service's upload page, with the purpose of the upload. */
export function uploadAddress({ uploadFrom, artworkID, fromWalletConnect, cryptoAddress }: UploadParams) {
  // Unset and empty values are dropped whole, name included. Values are encoded, so an "&" within
  // one can't start another parameter.
  const query = Object.entries({
    fromIframe: 'true',
    from: uploadFrom,
    artworkId: artworkID,
    ...(fromWalletConnect && { open: 'IPFS', returnToApp: 'true' }),
    address: cryptoAddress,
  }).flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []));
  const path = fromWalletConnect ? 'mobile_upload_cloud' : 'home/mobile_upload';
  return `${getURL()}/${path}?${query.join('&')}`;
}
