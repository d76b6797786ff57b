/** Credits: the packs on sale, what the person holds, and paying with them. */
import type { ApiResponse } from '@/models/api-response';
import type { CreditMovement, CreditProduct } from '@/models/credits';
import { cancelWhenLate } from '@/platform/cancel-when-late';
import { readSentJson } from '@/platform/sent-json';

import { post } from './post';
import { isText, listOf } from './records';

type Id = number | string;

/** Nothing when they can't be read. */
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
  post<ApiResponse<{ credits_balance?: number }>>('/credits/add', {
    provider: 'apple',
    productId,
    transactionDate,
    transactionId,
    transactionReceipt,
  });

/** Nothing when it can't be read: callers keep the balance that they know. */
export async function getUserBalance(): Promise<number | undefined> {
  const balance = (await post<ApiResponse<{ balance?: number | string | null }>>('/credits/balance'))?.data
    ?.balance;
  return balance == null || balance === '' || Number.isNaN(Number(balance)) ? undefined : Number(balance);
}

/** Nothing when it can't be read. The service sends a list, or a record whose values are the movements. */
export async function getCreditsHistory(): Promise<CreditMovement[] | undefined> {
  const reply = await post<ApiResponse<Record<string, CreditMovement>>>('/credits/history');
  return (
    reply?.data && listOf(Object.values(reply.data), ({ created, price }) => isText(created) && price != null)
  );
}

/**
 * Only "paid" is certain: a charge may go through although its answer can't be read ("unknown") or none comes ("lost"). One
 * that got lost may still be on its way.
 */
export type ChargeOutcome = 'paid' | 'refused' | 'unknown' | 'lost';

/** A gateway that lost patience with the service, which may go on all the same. */
const GATEWAY_STATUSES = [502, 503, 504];

/**
 * Pays, and tells whether the service took the payment. The channel is given when the work is bought there, the
 * share code when a private link led to it.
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
    const response = await post<Response>('/billing/payForItem', {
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
    if (!response?.status || GATEWAY_STATUSES.includes(response.status)) return 'lost';
    if (response.status !== 200) return 'refused';
    try {
      const reply = await cancelWhenLate(() =>
        readSentJson<ApiResponse<{ returnState?: string }> | null>(response),
      );
      return reply?.data?.returnState === 'success' ? 'paid' : 'refused';
    } catch {
      return 'unknown';
    }
  };

export const buyArtworkWithCredits = payWithCredits('buy');
export const rentArtworkWithCredits = payWithCredits('rent');
