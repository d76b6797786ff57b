import { useEffect, useRef, useState } from 'react';

import { ARTWORK_ACTIONS } from '@/messaging/analytics/names';
import { logSelectArtworks } from '@/messaging/analytics/playback-events';
import type { Channel } from '@/models/channel';
import { keyOfEntry } from '@/models/playing-item';
import type { QueueEntry } from '@/models/queue';

import { type ArtworkRow, isArtworkRow, type QueueRow } from './queue-rows';

const NOTHING: ReadonlySet<string> = new Set();

/** The selected works of a queue. */
export function useQueueSelection(rows: QueueRow[]) {
  const [keys, setKeys] = useState(NOTHING);
  // Read through a ref, so that `toggle` stays the same function: else each selection would render every row.
  const latest = useRef(keys);
  useEffect(() => {
    latest.current = keys;
  }, [keys]);
  const works = rows.filter(isArtworkRow);
  const add = (more: ArtworkRow[]) => setKeys(new Set([...keys, ...more.map(({ key }) => key)]));

  return {
    keys,
    /** In the order of the queue. */
    selected: keys.size ? works.filter(({ key }) => keys.has(key)) : [],
    toggle: (entry: QueueEntry) => {
      const key = keyOfEntry(entry);
      const next = new Set(latest.current);
      if (!next.delete(key)) next.add(key);
      setKeys(next);
      logSelectArtworks(ARTWORK_ACTIONS.MANUAL, next.size);
    },
    /** Without an id, selects the works that have no channel. */
    addSection: (channelID?: Channel['id']) => {
      const section = works.filter(({ channel }) => channel?.id === channelID);
      add(section);
      logSelectArtworks(ARTWORK_ACTIONS.SECTION, section.length);
    },
    addAll: () => add(works),
    clear: () => setKeys(NOTHING),
    /** Moving a work changes its key: keeps it selected. */
    follow: (from: string, to: string) => {
      if (keys.has(from)) setKeys(new Set([...keys].map((key) => (key === from ? to : key))));
    },
  };
}

export type QueueSelection = ReturnType<typeof useQueueSelection>;
