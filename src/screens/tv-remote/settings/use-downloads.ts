import { useEffect, useEffectEvent, useState } from 'react';

import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import { getDeviceArtworksByRange } from '@/api/content';
import { sendCommandToDevice } from '@/api/tv-commands';
import type { Artwork } from '@/models/artwork';
import type { DisplayDownload } from '@/models/display';
import { useAppSelector } from '@/store/hooks';
import { setStatus } from '@/store/remote';
import { store } from '@/store/store';

/** In ms. By then the TV has deleted the files and reports its free space. */
const REPORT_TIME = 2000;

const NONE: DisplayDownload[] = [];

/** Phones send few requests at once, and the time limit of a command also runs while it waits for its turn. */
const AT_ONCE = 4;

/** Removes deleted works from the list until the TV's next report. */
function forgetDownloads(ids: number[]) {
  const { status } = store.getState().remote;
  if (!status.downloads || !ids.length) return;
  const downloads = status.downloads.downloads.filter(({ artworkID }) => !ids.includes(artworkID));
  store.dispatch(setStatus({ ...status, downloads: { ...status.downloads, downloads } }));
}

/** Returns whether all deletions were accepted; refused ones stay in the list. */
export async function deleteDownloads(ids: number[]): Promise<boolean> {
  const { id: displayId } = store.getState().remote.current;
  if (displayId === undefined) return false;
  const deleted: number[] = [];
  for (let start = 0; start < ids.length; start += AT_ONCE) {
    const group = ids.slice(start, start + AT_ONCE);
    const taken = await Promise.all(
      group.map((id) => sendCommandToDevice(displayId, 'PlayerDeleteDownloadedArtwork', { id })),
    );
    deleted.push(...group.filter((_, index) => taken[index]));
    // Without a connection, every further group would run into the limit, too.
    if (!taken.includes(true)) break;
  }
  if (store.getState().remote.current.id === displayId) {
    forgetDownloads(deleted);
    setTimeout(() => void refreshDisplayStatus(), REPORT_TIME);
  }
  return deleted.length === ids.length;
}

/** Works stored on the steered TV by its last report; their records load separately. */
export function useDownloads() {
  const report = useAppSelector(({ remote }) => remote.status.downloads);
  const entries = report?.downloads ?? NONE;
  const [artworks, setArtworks] = useState<Artwork[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const ids = entries.map(({ artworkID }) => Number(artworkID)).join();

  /** Whether the last status request succeeded; undefined before its response. */
  const [isReported, setIsReported] = useState<boolean>();
  const readReport = () => refreshDisplayStatus().then((status) => setIsReported(Boolean(status)));
  const readFirst = useEffectEvent(() => void readReport());
  useEffect(() => readFirst(), []);

  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (!ids) return;
    let isWanted = true;
    void getDeviceArtworksByRange(ids.split(',').map(Number)).then((found) => {
      if (!isWanted) return;
      setHasFailed(!found);
      if (found) setArtworks(found);
    });
    return () => {
      isWanted = false;
    };
  }, [ids, attempt]);

  const entryOf = new Map(entries.map((entry) => [Number(entry.artworkID), entry]));
  return {
    isLoading: !report && isReported === undefined,
    storage: report?.storage,
    entries,
    /** In the service's order, without works that it no longer has. */
    rows: (artworks ?? []).flatMap((artwork) => {
      const entry = entryOf.get(artwork.id);
      return entry ? { entry, artwork } : [];
    }),
    areArtworksLoading: entries.length > 0 && !artworks,
    hasFailed: hasFailed || (!report && isReported === false),
    reload: async () => {
      setAttempt(attempt + 1);
      await readReport();
    },
  };
}

export type DownloadRow = ReturnType<typeof useDownloads>['rows'][number];
