import type { Artwork } from '@/models/artwork';
import { useAppSelector } from '@/store/hooks';
import { formatArtwork } from '@/view-models/artwork';
import { withThousands } from '@/view-models/price';

/** For example "$1,200"; undefined without a price, or if only the uploader may see it. */
export function useShownPrice(artwork: Artwork): string | undefined {
  const isUploader = useAppSelector(({ userData }) => userData.id === artwork.uploader.user_id);
  const { price } = formatArtwork(artwork);
  return price && (!artwork.hide_price || isUploader) ? withThousands(price) : undefined;
}
