import { lazyDialog } from '@/components/sheets/lazy-dialog';

import type { ShareQRModalProps } from './props';

/** A link as a code, for somebody who stands beside the person. */
export const ShareQRModal = lazyDialog<ShareQRModalProps>(
  async () => (await import('./share-qr-page')).ShareQRPage,
);
