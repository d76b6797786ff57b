/*
 * Reads the content in two passes, hands each result to showContent, and returns the saved and
 * edited content found in the store. A failed pass matters only while there is no edited content:
 * it then marks the attempt as failed and plans the next one.
 */
import { useEffect, useState } from 'react';

import { readDisplayContent, showContent } from '@/actions/displays/display-content';
import { getDeviceContent, getFullDeviceContent, getFullGroupContent, getGroupContent } from '@/api/displays';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';

/** Delay between retries, in ms. */
const PAUSE = 5000;

/**
 * Loads what the steered older player or group shows: first in the light form, to show it at once, then with all works.
 * Unsaved edits are kept.
 */
export function useDisplayContent(isNeeded = true) {
  const id = useAppSelector(({ remote }) => remote.current.id);
  const saved = useAppSelector(({ remote }) => remote.deviceContent);
  const edited = useAppSelector(({ remote }) => remote.tempDeviceContent);
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    if (!isNeeded || id === undefined) return;
    const closing = new AbortController();
    let pause: ReturnType<typeof setTimeout> | undefined;
    const load = async () => {
      const isGroup = Boolean(store.getState().remote.current.devices);
      for (const read of isGroup
        ? [getGroupContent, getFullGroupContent]
        : [getDeviceContent, getFullDeviceContent]) {
        const content = await readDisplayContent(read, closing.signal);
        // A result that arrives after the steered item changed must not be shown for the new one.
        if (closing.signal.aborted) return;
        if (content) showContent(content);
        else if (!store.getState().remote.tempDeviceContent) {
          // The mark outlasts the pause and the next attempt, so the failure stays visible instead
          // of alternating with a loader.
          setFailedAttempt(attempt);
          pause = setTimeout(() => setAttempt(attempt + 1), PAUSE);
          return;
        }
      }
    };
    void load();
    return () => {
      closing.abort();
      clearTimeout(pause);
    };
  }, [id, isNeeded, attempt]);

  return {
    saved,
    edited,
    hasFailed: failedAttempt !== undefined,
    // Clearing the mark brings the loader back. The new attempt number reruns the effect, whose
    // cleanup cancels a pending pause.
    retry: () => {
      setFailedAttempt(undefined);
      setAttempt(attempt + 1);
    },
  };
}
