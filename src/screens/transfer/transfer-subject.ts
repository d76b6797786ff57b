/*
 * Turns the route's parameters into one flat subject, so that the form needn't know whether it
 * sends a work or a channel. `toSubject` picks the describer by the type and adds the fields that
 * both share.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { RouteParams } from '@/routes/route-params';
import { formatArtwork } from '@/view-models/artwork';
import { formatChannel } from '@/view-models/channel';

export type CreateTransferParams = RouteParams['CreateTransfer'];

/** What is sent, reduced to what the form needs. */
export type TransferSubject = ReturnType<typeof toSubject>;

/**
 * A missing or zero price becomes '1', the lowest that findFaults accepts, and a missing currency
 * becomes 'USD'.
 */
function describeArtwork(artwork: Artwork) {
  const { image, title, saleType, currency, numericalPrice } = formatArtwork(artwork);
  return {
    noun: 'Artwork',
    path: `/artwork/${artwork.id}`,
    image,
    name: title,
    saleType,
    price: String(numericalPrice || 1),
    currency: currency || 'USD',
    isConsignee: artwork.is_consignee,
  };
}

/**
 * Channels have no sale terms, so fixed values fill the same keys that a work has.
 */
function describeChannel(channel: Channel) {
  const { image, name } = formatChannel(channel, null);
  return {
    noun: channel.type === 'AC' ? 'Devozor' : 'Catalog',
    path: `/channel/${channel.url_name}`,
    image,
    name,
    saleType: undefined,
    price: '1',
    currency: 'USD',
    isConsignee: undefined,
  };
}

/**
 * Both describers must return the same keys, because TransferSubject is derived from this result.
 */
export const toSubject = (params: CreateTransferParams) => ({
  id: params.data.id,
  context: params.context,
  isArtwork: params.type === 'artwork',
  isArtcast: params.type === 'channel' && params.data.type === 'AC',
  ...(params.type === 'artwork' ? describeArtwork(params.data) : describeChannel(params.data)),
});
