/*
 * Checks how the phone's purchases pair the store's listener events with `buy` calls, and when a
 * receipt is read again or renewed. The library is mocked, so the tests play the store by calling
 * the listener that `followPurchases` registered. Fake timers pass the waiting times.
 */
import {
  getReceiptDataIOS,
  purchaseUpdatedListener,
  requestPurchase,
  requestReceiptRefreshIOS,
  type Purchase,
} from 'react-native-iap';

import { buy, followPurchases, readReceipt, type StorePurchase } from '.';

jest.mock('react-native-iap', () => ({
  initConnection: jest.fn(async () => true),
  getPendingTransactionsIOS: jest.fn(async () => []),
  purchaseUpdatedListener: jest.fn(() => ({ remove() {} })),
  purchaseErrorListener: jest.fn(() => ({ remove() {} })),
  requestPurchase: jest.fn(async () => []),
  getReceiptDataIOS: jest.fn(),
  requestReceiptRefreshIOS: jest.fn(),
}));

test('a closed sheet without a result counts as cancelled, and its late purchase goes to the listener', async () => {
  jest.useFakeTimers();
  const onPurchase = jest.fn();
  await followPurchases(onPurchase);
  const [tell] = jest.mocked(purchaseUpdatedListener).mock.calls[0];
  const purchase = { id: '1', productId: 'credits_5', transactionDate: 1 } as Purchase;

  const bought = buy('credits_5', 'me');
  // Half of the 1000 ms that `buy` waits for a report, so the purchase still belongs to the open
  // sheet.
  await jest.advanceTimersByTimeAsync(500);
  tell(purchase);
  expect(await bought).toMatchObject({ outcome: 'bought' });

  const silent = buy('credits_5', 'me');
  // The first call's timer also fires in this span, after 500 ms. It finds another sheet open and
  // leaves it alone; the second call's own timer then closes that one.
  await jest.advanceTimersByTimeAsync(1000);
  expect(await silent).toEqual({ outcome: 'cancelled' });
  expect(requestPurchase).toHaveBeenCalledTimes(2);
  expect(onPurchase).not.toHaveBeenCalled();
  tell({ ...purchase, id: '2' });
  expect(onPurchase).toHaveBeenCalledTimes(1);
});

/**
 * `holdsPurchase` decodes a receipt and searches it for the id: this one names 70001 only, the
 * next one 70002 as well.
 */
const OLD = btoa('\x0c\x0570001\xff');
const NEW = btoa('\x0c\x0570001\xff\x0c\x0570002\xff');
const cancel = () => Promise.reject(new Error('cancelled'));
const hang = () => new Promise<never>(() => {});

test.each([
  ['is sent at once', '70002', [NEW], cancel, NEW, 0],
  ['is sent once it names the purchase', '70002', [OLD, OLD, NEW], cancel, NEW, 0],
  ['is renewed if it never does', '70002', [OLD, OLD, OLD], async () => NEW, NEW, 1],
  ['is sent as it is if the buyer gives no password', '70002', [OLD, OLD, OLD], cancel, OLD, 1],
  ['is sent as it is if the store never answers', '70002', [OLD, OLD, OLD], hang, OLD, 1],
  ['is sent as it is for an earlier purchase', '70003', [OLD, OLD, OLD], async () => NEW, OLD, 0],
])('the receipt %s', async (_, transactionId, receipts, renew, expected, renewals) => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await followPurchases(() => {});
  void buy('credits_5', 'me');
  jest.mocked(purchaseUpdatedListener).mock.calls[0][0]({ id: '70002', productId: 'credits_5' } as Purchase);
  // The reset also drops queued receipts, which `clearAllMocks` would keep. Once this case's
  // receipts are used up, reads give OLD.
  jest.mocked(getReceiptDataIOS).mockReset().mockResolvedValue(OLD);
  receipts.forEach((receipt) => jest.mocked(getReceiptDataIOS).mockResolvedValueOnce(receipt));
  jest.mocked(requestReceiptRefreshIOS).mockImplementation(renew);

  // Only the buyer of 70002 is waiting. For 70003 three looks find no match, and OLD is returned
  // without a renewal.
  const receipt = readReceipt({ transactionId } as StorePurchase, transactionId === '70002');
  // Passes the pauses of 0, 1000 and 3000 ms, and the minute's patience for a renewal that hangs.
  await jest.runAllTimersAsync();
  expect(await receipt).toBe(expected);
  expect(requestReceiptRefreshIOS).toHaveBeenCalledTimes(renewals);
  // None after a renewal: the library's calls wait for each other.
  expect(jest.mocked(getReceiptDataIOS).mock.calls.length).toBeLessThanOrEqual(3);
});
