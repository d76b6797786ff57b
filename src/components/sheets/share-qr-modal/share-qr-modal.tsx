import type { ImageProps } from 'expo-image';

import { lazyDialog } from '@/components/sheets/lazy-dialog';
import type { Entity } from '@/messaging/analytics/content-events';

export interface ShareQRModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** What the code leads to; see `getShareLink`. */
  link?: string;
  type: Entity;
  image?: ImageProps['source'];
  author?: string;
  artName?: string;
}

/** A link as a code, for somebody who stands beside the person. */
export const ShareQRModal = lazyDialog<ShareQRModalProps>(
  async () => (await import('./share-qr-page')).ShareQRPage,
);
