import type { ImageSourcePropType } from 'react-native';

import type { Artwork, Edition } from '@/models/artwork';
import { MODAL_KEYS } from '@/models/modal-keys';
import type { ModalRecord } from '@/store/modals';
import { translate } from '@/strings/translate';
import { getArtworkImage } from '@/view-models/artwork-media';

export interface CertifiedEdition extends Edition {
  numberOfEditions?: number | string;
  creator: string;
  awTitle: string;
  artistsProof?: number | string;
}

export interface EditionCertificate {
  image: ImageSourcePropType;
  editions: CertifiedEdition[];
}

export interface NftCertificate {
  image: ImageSourcePropType;
  awTitle: string;
  creator: string;
  metadataLink?: string;
  ownerAddress?: string;
  creatorAddress?: string;
  openSeaLink?: string;
  etherscanLink?: string;
  created?: string;
}

/** The modal record of the work's certificate. */
export function certificateOf(artwork: Artwork): ModalRecord {
  const { artist, title, creation_date, total_copies, extra_metadata, nft_data, created } = artwork;
  const image = getArtworkImage(artwork.thumbnail_path);
  const creator = artist.display_name;
  const awTitle = [title, creation_date.split('/')[1]].filter(Boolean).join(', ');
  if (artwork.entity_type === 'nft') {
    const data: NftCertificate = {
      image,
      awTitle,
      creator,
      created,
      metadataLink: nft_data?.metadata_link,
      ownerAddress: nft_data?.owner_address,
      creatorAddress: nft_data?.creator_address,
      openSeaLink: nft_data?.openSea_link,
      etherscanLink: nft_data?.etherscan_link,
    };
    return { key: MODAL_KEYS.NFT_CERTIFICATE, data };
  }
  const editions = artwork.editions.map((edition) => ({
    ...edition,
    numberOfEditions: total_copies,
    creator,
    awTitle,
    artistsProof: extra_metadata.artists_proof,
  }));
  return { key: MODAL_KEYS.CERTIFICATE, data: { image, editions } satisfies EditionCertificate };
}

/** "Sept 05, 2021" of "2021-09-05 10:00:00". */
export function toCertificateDate(time = '') {
  const [year, month, day] = time.split(' ')[0].split('-');
  const months: Partial<Record<string, string>> = translate('screens.remote.months');
  const name = months[Number(month) - 1];
  return name && day ? `${name} ${day}, ${year}` : '';
}
