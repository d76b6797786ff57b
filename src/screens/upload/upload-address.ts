import { getURL } from '@/environment/environment';

export interface UploadParams {
  /** Where the new work goes. */
  uploadFrom?: 'portfolio' | 'vault';
  /** A work whose file is replaced. */
  artworkID?: number | string;
  /** Imports from a connected wallet instead of taking files. */
  fromWalletConnect?: boolean;
  cryptoAddress?: string;
}

/** The service's upload page, told what the upload is for. */
export function uploadAddress({ uploadFrom, artworkID, fromWalletConnect, cryptoAddress }: UploadParams) {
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
