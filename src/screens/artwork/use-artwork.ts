import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';

import { countEndedOrders, followOrders } from '@/actions/orders/order-ends';
import { getArtworkData } from '@/api/content';
import { getArtworkDataFromTransfer, isPublishActive } from '@/api/transfers';
import { retryFailed } from '@/hooks/retries';
import { useRead } from '@/hooks/use-read';
import { useWithNews } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import type { RecordNews } from '@/models/record-news';
import type { TransferParams } from '@/models/transfer';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { hearNews } from '@/store/tell-news';
import { translate } from '@/strings/translate';
import {
  ARTWORK_ACTION_IDS as ID,
  type ArtworkActionEntry,
  getArtworkActions,
} from '@/view-models/artwork-actions';

import type { OpenedArtwork } from './opened-artwork';

/** The only offers on pages opened from the user's own lists. */
const MANAGING: ArtworkActionEntry['id'][] = [
  ID.DISCARD,
  ID.END_LOAN,
  ID.END_BORROW,
  ID.INQUIRE,
  ID.REMOVE_CONSIGN,
  ID.REMOVE,
];

function offersFor(artwork: Artwork, { channel, from, transferParams }: OpenedArtwork, userId?: number) {
  const link =
    transferParams && artwork.isLinkUsedUp ? { ...transferParams, actionParameters: [] } : transferParams;
  const offers = getArtworkActions(artwork, channel, userId, link);
  const { myVault, portfolio } = translate('userAboutPage');
  const isOwnList = !transferParams && (from === myVault || from === portfolio);
  return isOwnList ? offers.filter(({ id }) => MANAGING.includes(id)) : offers;
}

async function readOverLink(id: Artwork['id'], { publishUniqueSeq, password }: TransferParams) {
  const read = () => getArtworkDataFromTransfer(id, publishUniqueSeq, password);
  const artwork = await read();
  if (artwork) return artwork;
  // The reply may have got lost, or the link be used up, by whoever has taken what it offered.
  const isActive = await isPublishActive(publishUniqueSeq, id);
  if (isActive === 'error') return undefined;
  if (isActive) return read();
  const own = await getArtworkData(id);
  return own && { ...own, isLinkUsedUp: true };
}

/** Fetches the work in the context that it was opened in: its channel or a private link. */
export async function fetchArtwork({ artwork: { id, relatesTo }, channel, transferParams }: OpenedArtwork) {
  const fetched = await (transferParams ? readOverLink(id, transferParams) : getArtworkData(id, channel?.id));
  return fetched && { ...fetched, relatesTo };
}

/** Calls `run` when the page is in view and an order has ended since: the work may have been paid for. */
function useAfterOrder(isInView: boolean, run: () => Promise<void>) {
  const isFocused = useIsFocused();
  const ended = useSyncExternalStore(followOrders, countEndedOrders);
  const known = useRef(ended);
  const runNow = useEffectEvent(run);
  useEffect(() => {
    if (!isFocused || !isInView || known.current === ended) return;
    known.current = ended;
    void runNow();
  }, [isFocused, isInView, ended]);
}

/**
 * The complete work and what the user may do with it. While it loads, and if that fails, the record from the
 * route is shown and its offers are disabled.
 */
export function useArtwork(opened: OpenedArtwork, isInView: boolean) {
  const userId = useAppSelector(({ userData }) => userData.id);
  const [fetched, setFetched] = useState<Artwork>();
  const [hasFailed, setHasFailed] = useState(false);
  const artwork = useWithNews(fetched ?? opened.artwork);

  useRead(
    'artwork',
    () => fetchArtwork(opened),
    (answer) => {
      if (answer) setFetched(answer);
      setHasFailed(!answer);
    },
  );
  const retry = () => {
    setHasFailed(false);
    retryFailed();
  };

  // A carousel moves on to the next work, so people are told why the chosen one is gone.
  const sayIfUnavailable = useEffectEvent(({ kind, id, changes }: RecordNews) => {
    const isThisOne = kind === 'artwork' && id === Math.abs(opened.artwork.id);
    if (isThisOne && !changes && !fetched && isInView) showShortToast(translate('alerts').contentUnAvaible);
  });
  useEffect(() => hearNews((news) => sayIfUnavailable(news)), []);

  const reload = async () => {
    const answer = await fetchArtwork(opened);
    if (answer) setFetched(answer);
  };
  useAfterOrder(isInView, reload);

  return {
    artwork,
    offers: offersFor(artwork, opened, userId),
    areOffersCertain: Boolean(fetched),
    reload,
    retry: hasFailed && !fetched ? retry : undefined,
  };
}
