import { lazyDialog } from '@/components/sheets/lazy-dialog';

import type { InfoPopupProps } from './props';

/** Details of a work on an older player. */
export const InfoPopup = lazyDialog<InfoPopupProps>(async () => (await import('./info-sheet')).InfoSheet);
