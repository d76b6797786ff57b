import type { ImageSourcePropType } from 'react-native';

import type { Artwork, EducationalFile } from '@/models/artwork';
import type { ArtworkStatus } from '@/models/artwork-codes';
import { store } from '@/store/store';

import { normilizeLink } from './media-links';

const IMAGE_EXTENSIONS = ['gif', 'jpeg', 'jpg', 'bmp', 'tif', 'png'];

export const isImageFile = (name: string) => IMAGE_EXTENSIONS.some((extension) => name.endsWith(extension));

/** A work can only be shown in one of these two states. */
export const isProcessing = (status?: ArtworkStatus | '') => status !== 'READY' && status !== 'PREVIEW_READY';

const PLACEHOLDERS = {
  canceled: () => require('@/assets/aw-canceled-placeholder.png'),
  failed: () => require('@/assets/aw-failed-placeholder.png'),
  processing: () => require('@/assets/aw-processing-placeholder.gif'),
  zip: () => require('@/assets/discover-zip-image.png'),
  none: () => require('@/assets/placeholder.png'),
} satisfies Record<string, () => ImageSourcePropType>;

/** The thumbnail, or a placeholder that says why there is none. */
export function getArtworkImage(
  thumbnailPath: string,
  isZip = false,
  status?: ArtworkStatus,
): ImageSourcePropType {
  if (status === 'UPLOAD_ABORTED') return PLACEHOLDERS.canceled();
  if (status === 'UPLOAD_FAILED' || status === 'FAILED') return PLACEHOLDERS.failed();
  if (status && isProcessing(status)) return PLACEHOLDERS.processing();
  if (thumbnailPath) return { uri: normilizeLink(thumbnailPath) };
  return isZip ? PLACEHOLDERS.zip() : PLACEHOLDERS.none();
}

const isSignedIn = () => Boolean(store.getState().userData?.id);

/** The film or picture to show: the original for signed-in people, the one with the watermark for visitors. */
export function getPreviewFile(artwork: Artwork, preferHls = false): string {
  const { preview, preview_hls, preview_original, preview_original_hls } = artwork;
  const watermarked = (preferHls && preview_hls) || preview;
  if (!isSignedIn()) return normilizeLink(watermarked);
  return normilizeLink((preferHls && preview_original_hls) || preview_original || watermarked);
}

export function isVideoPreview({ preview, preview_original, file_metadata }: Artwork): boolean {
  if (isSignedIn() && preview_original) return Boolean(file_metadata.video_codec);
  // A work in process has no file yet.
  return preview !== '' && !isImageFile(preview) && !preview.endsWith('zip');
}

/** Websites and 3D models are zip files, and a work still in processing has no file yet. */
export const isShownByFile = (file: string) => file !== '' && !file.endsWith('.zip');

export function getArtTourPreviewFile(artwork: Artwork, useArtTourPreview = true): string {
  const { preview_art_tour: preview } = artwork;
  return preview && useArtTourPreview ? normilizeLink(preview) : getPreviewFile(artwork);
}

export const isVideoInArtTour = (artwork: Artwork) =>
  artwork.preview_art_tour ? !isImageFile(artwork.preview_art_tour) : isVideoPreview(artwork);

/** The recorded guide, when there is one that can be played. */
export function getEducationPath(file?: EducationalFile | null): string | undefined {
  return file?.visible && file.file_type === 'mp3' && file.path ? normilizeLink(file.path) : undefined;
}
