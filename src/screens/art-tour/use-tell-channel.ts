import { useEffect, useEffectEvent, useRef } from 'react';

import { showArtTourToast } from '@/alerts/toast-presets';
import type { Channel } from '@/models/channel';

/**
 * Shows a toast for each channel that people cross into; none for the first, which they have just chosen. Pages
 * that still load, and the last one, belong to no channel.
 */
export function useTellChannel(channel?: Channel) {
  const last = useRef<Channel['id']>(undefined);
  const tell = useEffectEvent(() => {
    if (!channel || channel.id === last.current) return;
    if (last.current !== undefined) showArtTourToast(channel);
    last.current = channel.id;
  });
  useEffect(() => tell(), [channel?.id]);
}
