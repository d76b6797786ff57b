import * as phoneStore from 'react-native-iap';

import { addCredits } from '@/api/credits';
import type { CreditProduct } from '@/models/credits';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { buyCreditPack, creditLatePurchases } from './credit-packs';

jest.mock('react-native-iap', () => ({
  initConnection: jest.fn(),
  purchaseErrorListener: jest.fn(),
  purchaseUpdatedListener: jest.fn(),
  getPendingTransactionsIOS: async () => [],
  requestPurchase: jest.fn(),
  getReceiptDataIOS: () => Promise.reject(new Error('no receipt')),
  requestReceiptRefreshIOS: jest.fn(),
  finishTransaction: jest.fn(async () => undefined),
}));
jest.mock('@/api/credits', () => ({
  addCredits: jest.fn(async () => ({ data: { credits_balance: 50 } })),
  getUserBalance: async () => 0,
}));

test('a pack paid for on a phone without a receipt is answered, and never paid twice', async () => {
  jest.useFakeTimers();
  store.dispatch(setUserData({ id: 7 }));
  await creditLatePurchases();
  const [deliver] = jest.mocked(phoneStore.purchaseUpdatedListener).mock.calls[0];
  jest.mocked(phoneStore.requestPurchase).mockImplementation(async () => {
    deliver({ id: 't1', productId: 'credits_50', transactionDate: 1 } as phoneStore.Purchase);
    return null;
  });
  const refresh = jest.mocked(phoneStore.requestReceiptRefreshIOS);
  const buyPack = async () => {
    const outcome = buyCreditPack({ provider_product_id: 'credits_50' } as CreditProduct);
    await jest.runAllTimersAsync();
    return outcome;
  };

  refresh.mockRejectedValueOnce(new Error('not signed in'));
  expect(await buyPack()).toBe('FAILURE');
  expect(phoneStore.finishTransaction).not.toHaveBeenCalled();

  refresh.mockResolvedValueOnce('receipt');
  expect(await buyPack()).toBe('SUCCESS');
  expect(jest.mocked(addCredits).mock.calls).toEqual([['credits_50', 1, 't1', 'receipt']]);
  expect(phoneStore.requestPurchase).toHaveBeenCalledTimes(1);
  expect(phoneStore.finishTransaction).toHaveBeenCalledTimes(1);
});
