import { useEffect } from 'react';

import { refreshUserBalance } from '@/actions/orders/user-balance';
import { useAppSelector } from '@/store/hooks';

/** The person's credits: the last known balance first, then the service's. */
export function useUserBalance(): number {
  useEffect(() => void refreshUserBalance(), []);
  return useAppSelector(({ userData }) => Number(userData.credits_balance ?? 0));
}
