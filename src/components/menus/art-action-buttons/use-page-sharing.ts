/*
 * Offers the two ways to share a page, and keeps the state of the QR code's dialog. Both go
 * through `start`, which first logs the attempt and then decides whether it may go on. The work
 * takes precedence over the channel throughout.
 */
import { useState } from 'react';

import {
  isShareArtworkAvailable,
  isShareChannelAvailbable,
  shareArtwork,
  shareChannel,
} from '@/actions/share';
import { showContentCannotBeSharedAlert } from '@/alerts/alert-presets';
import { logShare } from '@/messaging/analytics/content-events';
import { ENTITIES, SHARE_ORIGINS } from '@/messaging/analytics/names';

import { maySharePage, type RowFacts } from './row-actions';

/** Shares the page's work or channel as a link or a QR code. */
export function usePageSharing(facts: RowFacts, userId?: number) {
  const { artwork, channel } = facts;
  const [isCodeShown, setIsCodeShown] = useState(false);

  const start = (origin: string) => {
    if (artwork) logShare(origin, ENTITIES.ARTWORK, artwork);
    else if (channel) logShare(origin, channel.type === 'AC' ? ENTITIES.ARTCAST : ENTITIES.CATALOG, channel);
    // The log entry is already written here, so it counts attempts, including refused ones.
    if (maySharePage(facts, userId)) return true;
    showContentCannotBeSharedAlert(channel?.type);
    return false;
  };

  const share = () => {
    if (!start(SHARE_ORIGINS.INFO_PAGE_CTA)) return;
    if (artwork) void shareArtwork(artwork, channel, userId);
    else if (channel) void shareChannel(channel, userId);
  };
  const showCode = () => {
    if (!start(SHARE_ORIGINS.SHARE_QR)) return;
    // Passing `start` isn't enough: it also lets owners of hidden content through, and this check
    // can still keep the code closed.
    const isAvailable = artwork
      ? isShareArtworkAvailable(artwork, channel, userId)
      : channel && isShareChannelAvailbable(channel, userId);
    if (isAvailable) setIsCodeShown(true);
  };
  return { share, showCode, isCodeShown, hideCode: () => setIsCodeShown(false) };
}
