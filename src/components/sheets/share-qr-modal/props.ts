import type { ImageProps } from 'expo-image';

import type { Entity } from '@/messaging/analytics/content-events';

export interface ShareQRModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** The link in the code; see `getShareLink`. */
  link?: string;
  type: Entity;
  image?: ImageProps['source'];
  author?: string;
  artName?: string;
}
