import { lazyDialog } from '@/components/sheets/lazy-dialog';

import type { ChPopupProps } from './props';

/** The context menu of an artcast, a catalogue or a playlist, and of a section of a play queue. */
export const ChPopup = lazyDialog<ChPopupProps>(async () => (await import('./channel-menu')).ChannelMenu);
