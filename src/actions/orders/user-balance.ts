import { getUserBalance } from '@/api/credits';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

/** Reloads the user's credit balance. If the request fails, the existing value is kept. */
export async function refreshUserBalance(): Promise<void> {
  const balance = await getUserBalance();
  if (balance === undefined || balance === store.getState().userData.credits_balance) return;
  store.dispatch(setUserData({ credits_balance: balance }));
}
