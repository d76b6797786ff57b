/*
 * Works out which work the player shows, from the status in the store, and records it as recently
 * played. During a preview the work is looked up among the preview's artworks, otherwise in the
 * player's playlist; both are brought into the same `WorkInfo` shape. If the lookup fails, the
 * last work found is returned.
 */
import { useEffect, useState } from 'react';

import { getArtworkData, getChannelData } from '@/api/content';
import { isTizenRemoteAwFromSpecialSet } from '@/models/player-playlist';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { addContentToRecentlyPlayed } from '@/store/recently-played-content';
import { perSession } from '@/store/session';

import type { WorkInfo } from '../info-popup/props';
import { findPlayingWork, selectPreview } from '../playing';

/** Keeps played works in order: responses can arrive in any order. */
const notes = perSession(() => ({ last: Promise.resolve() }));

/** Adds what the player shows to the recently played. People's own lists are left out, as they are no channels. */
function useRecentlyPlayed(item = 0, channel = 0) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Ids can be negative in the status: -12 and -7 are read as 12 and 7. A missing or zero item
    // ends here.
    const [artworkId, channelId] = [Math.abs(item), Math.abs(channel)];
    if (!artworkId) return;
    const isAlone = !channelId || isTizenRemoteAwFromSpecialSet(channelId);
    const reads = isAlone
      ? [getArtworkData(artworkId)]
      : [getChannelData(channelId), getArtworkData(artworkId, channelId)];
    const records = Promise.all(reads);
    const ofSession = notes();
    // The reads have already started; only the dispatch waits for its predecessors. If the second
    // work's records arrive first, they are still added second. One missing record leaves the
    // whole entry out.
    ofSession.last = ofSession.last.then(async () => {
      const played = await records;
      if (played.every(Boolean)) dispatch(addContentToRecentlyPlayed(played));
    });
  }, [dispatch, item, channel]);
}

/** The work that the steered player shows or, if it can't be found, the last one that was. */
export function useNowPlaying(): WorkInfo | undefined {
  const { CurItem, CurChannel, Playlist } =
    useAppSelector(({ remote }) => remote.status.current_status) ?? {};
  const preview = useAppSelector(selectPreview);
  useRecentlyPlayed(CurItem, CurChannel);

  const previewed = preview?.artworks?.find(({ id }) => Number(id) === Number(CurItem));
  // Not searched during a preview, even if the preview lacks the item.
  const listed = preview ? undefined : findPlayingWork(Playlist, CurItem);
  const key = previewed
    ? `preview ${previewed.id}`
    : listed && `${listed.parentID} ${listed.work.original_id}`;
  const found: WorkInfo | undefined =
    (previewed && {
      id: previewed.id,
      name: previewed.title,
      artist: previewed.artist.display_name,
      thumb: previewed.thumbnail_path,
      checked: true,
      isCurrent: true,
      fullData: previewed,
    }) ??
    (listed && {
      id: listed.work.original_id,
      chID: listed.parentID,
      name: listed.work.name,
      artist: listed.work.artist,
      thumb: listed.work.thumb,
      checked: Boolean(listed.work.checked),
      isCurrent: true,
    });
  const [last, setLast] = useState({ key, work: found });
  // Setting state while rendering is allowed here only because of the key check: `found` is a new
  // object each time, and comparing that would loop endlessly.
  if (found && last.key !== key) setLast({ key, work: found });
  return found ?? last.work;
}
