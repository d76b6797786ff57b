import { lazyDialog } from '@/components/sheets/lazy-dialog';

import type { AWPopupProps } from './props';

/** The context menu of a work. */
export const AWPopup = lazyDialog<AWPopupProps>(async () => (await import('./artwork-menu')).ArtworkMenu);
