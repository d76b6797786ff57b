import { purchaseUpdatedListener, requestPurchase, type Purchase } from 'react-native-iap';

import { buy, followPurchases } from '.';

jest.mock('react-native-iap', () => ({
  initConnection: jest.fn(async () => true),
  getPendingTransactionsIOS: jest.fn(async () => []),
  purchaseUpdatedListener: jest.fn(() => ({ remove() {} })),
  purchaseErrorListener: jest.fn(() => ({ remove() {} })),
  requestPurchase: jest.fn(async () => []),
}));

test('a closed sheet without a result counts as cancelled, and its late purchase goes to the listener', async () => {
  jest.useFakeTimers();
  const onPurchase = jest.fn();
  await followPurchases(onPurchase);
  const [tell] = jest.mocked(purchaseUpdatedListener).mock.calls[0];
  const purchase = { id: '1', productId: 'credits_5', transactionDate: 1 } as Purchase;

  const bought = buy('credits_5', 'me');
  await jest.advanceTimersByTimeAsync(500);
  tell(purchase);
  expect(await bought).toMatchObject({ outcome: 'bought' });

  const silent = buy('credits_5', 'me');
  await jest.advanceTimersByTimeAsync(1000);
  expect(await silent).toEqual({ outcome: 'cancelled' });
  expect(requestPurchase).toHaveBeenCalledTimes(2);
  expect(onPurchase).not.toHaveBeenCalled();
  tell({ ...purchase, id: '2' });
  expect(onPurchase).toHaveBeenCalledTimes(1);
});
