import { lazyDialog } from '@/components/sheets/lazy-dialog';

import type { ShareQRModalProps } from './props';

/** A link as a QR code, for somebody nearby to scan. */
export const ShareQRModal = lazyDialog<ShareQRModalProps>(
  async () => (await import('./share-qr-page')).ShareQRPage,
);
