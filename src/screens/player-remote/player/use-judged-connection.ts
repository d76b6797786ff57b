import { useEffect } from 'react';

import { useConnectionStage } from '@/hooks/use-connection-stage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setConnectionStage } from '@/store/remote';

/** Stores the steered player's connection quality; 0 until it has reported or polling has stopped. */
export function useJudgedConnection(isSilent: boolean) {
  const dispatch = useAppDispatch();
  const lastContact = useAppSelector(({ remote }) => remote.status.last_accessed);
  const judged = useConnectionStage(lastContact instanceof Date ? lastContact : undefined);
  const stage = lastContact || isSilent ? judged : 0;
  useEffect(() => void dispatch(setConnectionStage(stage)), [dispatch, stage]);
}
