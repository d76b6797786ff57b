import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';

import { countEndedOrders, followOrders } from '@/actions/orders/order-ends';
import { getArtworkData } from '@/api/content';
import { getArtworkDataFromTransfer } from '@/api/transfers';
import { useRead } from '@/hooks/use-read';
import { useWithNews } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import type { RecordNews } from '@/models/record-news';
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

/** In their own lists people only manage what they hold. */
const MANAGING: ArtworkActionEntry['id'][] = [
  ID.DISCARD,
  ID.END_LOAN,
  ID.END_BORROW,
  ID.INQUIRE,
  ID.REMOVE_CONSIGN,
  ID.REMOVE,
];

function offersFor(artwork: Artwork, { channel, from, transferParams }: OpenedArtwork, userId?: number) {
  const offers = getArtworkActions(artwork, channel, userId, transferParams);
  const { myVault, portfolio } = translate('userAboutPage');
  const isOwnList = !transferParams && (from === myVault || from === portfolio);
  return isOwnList ? offers.filter(({ id }) => MANAGING.includes(id)) : offers;
}

/** The work as the service holds it now, seen as it was opened: through its channel or a private link. */
export async function fetchArtwork({ artwork: { id, relatesTo }, channel, transferParams }: OpenedArtwork) {
  const fetched = transferParams
    ? await getArtworkDataFromTransfer(id, transferParams.publishUniqueSeq, transferParams.password)
    : await getArtworkData(id, channel?.id);
  return fetched && { ...fetched, relatesTo };
}

/** Runs when the page is in front and an order has ended since: what it offers may have been paid for. */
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
 * The work with all that the service knows of it, and what the person may do with it. Until that has arrived, and
 * when it doesn't, the record that the page was opened with stands, and what it offers can't be taken.
 */
export function useArtwork(opened: OpenedArtwork, isInView: boolean) {
  const userId = useAppSelector(({ userData }) => userData.id);
  const [fetched, setFetched] = useState<Artwork>();
  const artwork = useWithNews(fetched ?? opened.artwork);

  useRead(
    'artwork',
    () => fetchArtwork(opened),
    (answer) => answer && setFetched(answer),
  );

  // Lists lead on to the next work: people hear why it isn't the one that they pressed.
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

  return { artwork, offers: offersFor(artwork, opened, userId), areOffersCertain: Boolean(fetched), reload };
}
