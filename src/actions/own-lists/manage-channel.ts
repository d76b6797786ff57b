/** Opens the pages that edit and transfer the user's own channels. */
import { logEditArtcast, logEditCatalog } from '@/messaging/analytics/content-events';
import { type EDIT_ORIGINS, LEAVE_ORIGINS } from '@/messaging/analytics/names';
import type { Channel } from '@/models/channel';
import { NavigationService } from '@/routes/navigation-service';

interface Departure {
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** Sets the reason for leaving the channel's page, for analytics. */
  setLeaveOrigin?: (origin: string) => void;
}

export function editChannel(
  channel: Channel,
  origin: (typeof EDIT_ORIGINS)[keyof typeof EDIT_ORIGINS],
  { context, setLeaveOrigin }: Departure,
) {
  const isArtcast = channel.type === 'AC';
  (isArtcast ? logEditArtcast : logEditCatalog)(origin, channel);
  setLeaveOrigin?.(isArtcast ? LEAVE_ORIGINS.EDIT_ARTCAST : LEAVE_ORIGINS.EDIT_CATALOG);
  NavigationService.push('EditChannel', { data: channel, context });
}

export function transferChannel(channel: Channel, { context, setLeaveOrigin }: Departure) {
  const { TRANSFER_ARTCAST, TRANSFER_CATALOG } = LEAVE_ORIGINS;
  setLeaveOrigin?.(channel.type === 'AC' ? TRANSFER_ARTCAST : TRANSFER_CATALOG);
  NavigationService.push('CreateTransfer', { data: channel, type: 'channel', context });
}
