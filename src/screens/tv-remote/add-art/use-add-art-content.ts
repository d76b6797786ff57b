import { useEffect, useEffectEvent, useState } from 'react';

import { loadMoodsMoments } from '@/actions/load-art-metadata';
import { newestLoad } from '@/actions/timing/newest-load';
import { getArtcasts as getFeaturedArtcasts } from '@/api/browsing';
import { getChannelData } from '@/api/content';
import { getUserCounters } from '@/api/counters';
import {
  getArtcasts,
  getCatalogs,
  getCollectedArtworks,
  getCollections,
  getConsigned,
  getPortfolio,
  getPurchasedArtworks,
  getSubscribedArtcasts,
  getSubscribedCatalogs,
  getTransferredArtworks,
  getVault,
} from '@/api/own-content';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { setConters } from '@/store/content-counters';
import { useAppSelector } from '@/store/hooks';
import { replaceOwnLists, setArtcasts, setCatalogs } from '@/store/my-area';
import { store } from '@/store/store';

type Page = (Artwork | ArtworkSet)[] | undefined;
type ReadPage = (limit: number, offset: number, load: number, readyOnly: boolean) => Promise<Page>;

/** The first item of several lists. Reads one only: it tells whether there is any, and serves as the picture. */
async function findFirst(...reads: ReadPage[]): Promise<Artwork | ArtworkSet | undefined> {
  for (const read of reads) {
    const [first] = (await read(1, 0, 1, true)) ?? [];
    if (first) return first;
  }
  return undefined;
}

const startLoad = newestLoad();

/** Loads without a limit: only complete lists may replace those in the store. */
async function loadOwnLists() {
  const { dispatch, getState } = store;
  const { id } = getState().userData;
  const isWanted = startLoad();
  const keep = async <List>(read: Promise<List | undefined>, put: (list: List) => unknown) => {
    const list = await read;
    if (list && isWanted()) put(list);
  };
  await Promise.all([
    id && keep(getUserCounters(id), (counters) => dispatch(setConters(counters))),
    keep(getArtcasts(0), (list) => dispatch(setArtcasts(list))),
    keep(getCatalogs(0), (list) => dispatch(setCatalogs(list))),
    keep(getSubscribedArtcasts(0), (subscribedArtcasts) => dispatch(replaceOwnLists({ subscribedArtcasts }))),
    keep(getSubscribedCatalogs(0), (subscribedCatalogs) => dispatch(replaceOwnLists({ subscribedCatalogs }))),
    !getState().artMetadata.moodsMoments.length && loadMoodsMoments(),
  ]);
}

async function readChannels(ids: number[]): Promise<Channel[]> {
  const channels = await Promise.all(ids.map((id) => getChannelData(id)));
  return channels.filter((channel) => channel !== undefined);
}

const NO_IDS: number[] = [];

/** Content of the sheet that isn't in the store. Each part appears once it has loaded. */
export function useAddArtContent() {
  const recommendedIds = useAppSelector(({ layouts }) => layouts.artcastsRecommendationLayout?.ids ?? NO_IDS);
  const [portfolio, setPortfolio] = useState<Artwork | ArtworkSet>();
  const [vault, setVault] = useState<Artwork | ArtworkSet>();
  const [recommended, setRecommended] = useState<Channel[]>();
  /** Undefined while loading, null after a failure. */
  const [featured, setFeatured] = useState<Channel[] | null>();

  const loadFeatured = () => void getFeaturedArtcasts(10).then((channels) => setFeatured(channels ?? null));
  const retryFeatured = () => {
    setFeatured(undefined);
    loadFeatured();
  };
  const load = useEffectEvent(() => {
    void loadOwnLists();
    loadFeatured();
    void findFirst(getPortfolio, getCollections, getConsigned).then(setPortfolio);
    void findFirst(getVault, getCollectedArtworks, getPurchasedArtworks, getTransferredArtworks).then(
      setVault,
    );
    void readChannels(recommendedIds).then(setRecommended);
  });
  useEffect(() => load(), []);

  return { portfolio, vault, recommended, featured, retryFeatured };
}
