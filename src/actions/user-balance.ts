import { getUserBalance } from '@/api/credits';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

/** Brings the balance in the person's record up to date; one that can't be read stays as it was. */
export async function refreshUserBalance(): Promise<void> {
  const balance = await getUserBalance();
  if (balance === undefined || balance === store.getState().userData.credits_balance) return;
  store.dispatch(setUserData({ credits_balance: balance }));
}
