import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { nameOfList } from '@/components/cards/artwork-masonry/use-market-artworks';
import { readOn } from '@/hooks/shared-pagers';
import { useOneRun } from '@/hooks/use-one-run';
import { useWithNews } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import { uniqueById } from '@/models/by-id';
import { useAppSelector } from '@/store/hooks';
import { isProcessing } from '@/view-models/artwork-media';

import { type CarouselList, selectCarouselData } from './carousel-lists';

/** Loads more when fewer works than this are left. */
const AHEAD = 8;

export interface OpenedCarousel extends CarouselList {
  artworks?: Artwork[];
  index?: number;
  /** The tapped work. Lists can leave works out, so `index` alone may point to another one. */
  data?: Artwork;
}

const NONE: Artwork[] = [];

/** The works of the carousel and the index of the current one; loads more near the end. */
export function useCarousel(opened: OpenedCarousel) {
  const { index: givenIndex = 0, data } = opened;
  const given = useWithNews(opened.artworks) ?? NONE;
  const stored = useAppSelector((state) => selectCarouselData(state, opened));
  // The React Compiler doesn't keep this list, and a new one would render all pages anew.
  const works = useMemo(() => {
    const shown = stored.filter(({ status }) => !isProcessing(status));
    return uniqueById(shown.length ? shown : given);
  }, [stored, given]);

  // Kept by id, so that the current work stays when the list changes.
  const [current, setCurrent] = useState({ id: (data ?? given[givenIndex])?.id, index: givenIndex });
  const found = works.findIndex(({ id }) => id === current.id);
  const index = found >= 0 ? found : Math.max(0, Math.min(current.index, works.length - 1));
  const goTo = (next: number) => {
    if (works[next]) setCurrent({ id: works[next].id, index: next });
  };
  const goToWork = (id: Artwork['id']) => goTo(works.findIndex((work) => work.id === id));

  const { isRunning: isLoading, run } = useOneRun();
  const isComplete = useRef(false);
  const grow = useEffectEvent(async () => {
    if (isComplete.current) return;
    await run(async () => {
      isComplete.current = await readOn(nameOfList(opened));
    });
  });
  const isNearEnd = index >= works.length - AHEAD;
  useEffect(() => {
    if (isNearEnd) queueMicrotask(() => void grow());
  }, [isNearEnd, index]);

  return { works, index, goTo, goToWork, isLoading };
}
