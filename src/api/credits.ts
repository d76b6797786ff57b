/** Credits: the packs on sale, what the person holds, and paying with them. */
import type { ApiResponse } from '@/models/api-response';
import type { CreditMovement, CreditProduct } from '@/models/credits';
import { cancelWhenLate } from '@/platform/cancel-when-late';
import { readSentJson } from '@/platform/sent-json';

import { post, postToTheEnd } from './post';
import { isText, listOf } from './records';

type Id = number | string;

/** Undefined on failure. */
export async function getProducts(): Promise<CreditProduct[] | undefined> {
  const reply = await post<ApiResponse<CreditProduct[]>>('/credits/getProducts', { provider: 'apple' });
  return listOf(reply?.data, ({ provider_product_id }) => isText(provider_product_id));
}

/** Reports a pack bought in the store. It is credited when `data.credits_balance` comes back. */
export const addCredits = (
  productId: string,
  transactionDate: Id,
  transactionId: string,
  transactionReceipt: string,
) =>
  postToTheEnd<ApiResponse<{ credits_balance?: number }>>('/credits/add', {
    provider: 'apple',
    productId,
    transactionDate,
    transactionId,
    transactionReceipt,
  });

/** Undefined on failure: callers keep the balance that they have. */
export async function getUserBalance(): Promise<number | undefined> {
  const balance = (await postToTheEnd<ApiResponse<{ balance?: number | string | null }>>('/credits/balance'))
    ?.data?.balance;
  return balance == null || balance === '' || Number.isNaN(Number(balance)) ? undefined : Number(balance);
}

/** Undefined on failure. The service sends a list, or an object whose values are the movements. */
export async function getCreditsHistory(): Promise<CreditMovement[] | undefined> {
  const reply = await post<ApiResponse<Record<string, CreditMovement>>>('/credits/history');
  return (
    reply?.data && listOf(Object.values(reply.data), ({ created, price }) => isText(created) && price != null)
  );
}

/**
 * "lost": there was no reply, or none that tells the outcome. The person may have been charged, or be charged soon.
 */
export type ChargeOutcome = 'paid' | 'refused' | 'lost';

/**
 * Pays with credits. `channelId` is the channel that the work is bought in, `publishUniqueSeq` the code of
 * the private link that led to it.
 */
const payWithCredits =
  (actionId: 'buy' | 'rent') =>
  async (
    artworkId: Id,
    channelId?: Id,
    password = '',
    publishUniqueSeq?: string,
    actionParameters?: string,
  ): Promise<ChargeOutcome> => {
    const isRent = actionId === 'rent';
    const response = await postToTheEnd<Response>('/billing/payForItem', {
      itemPriceId: artworkId,
      billingEmail: isRent ? '' : undefined,
      paymentSourceId: 'orvo_credits',
      password,
      publishUniqueSeq: publishUniqueSeq || undefined,
      type: isRent ? 'rent' : 'artwork',
      artworkId,
      channelId: channelId || undefined,
      actionId,
      actionParameters: actionParameters || undefined,
    });
    // From 500 on, the service or its gateway has failed, perhaps after the charge.
    if (!response?.status || response.status >= 500) return 'lost';
    if (response.status !== 200) return 'refused';
    try {
      const reply = await cancelWhenLate(() =>
        readSentJson<ApiResponse<{ returnState?: string }> | null>(response),
      );
      return reply?.data?.returnState === 'success' ? 'paid' : 'refused';
    } catch {
      return 'lost';
    }
  };

export const buyArtworkWithCredits = payWithCredits('buy');
export const rentArtworkWithCredits = payWithCredits('rent');
