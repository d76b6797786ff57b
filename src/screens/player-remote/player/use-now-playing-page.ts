import { useEffect, useRef, useState } from 'react';

import { useDidUpdate } from '@/hooks/use-did-update';
import { useAppSelector } from '@/store/hooks';

const STAY = 4500;

/** Switches to what plays whenever that changes; after a press in the list, switches back after a while. */
export function useNowPlayingPage() {
  const item = useAppSelector(({ remote }) => remote.status.current_status?.CurItem);
  const [page, setPage] = useState(0);
  const wayBack = useRef<ReturnType<typeof setTimeout>>(undefined);

  useDidUpdate(() => {
    clearTimeout(wayBack.current);
    setPage(1);
  }, [item]);
  useEffect(() => () => clearTimeout(wayBack.current), []);

  const turnBackSoon = () => {
    clearTimeout(wayBack.current);
    setPage(1);
    wayBack.current = setTimeout(() => setPage(0), STAY);
  };
  return { page, setPage, turnBackSoon };
}
