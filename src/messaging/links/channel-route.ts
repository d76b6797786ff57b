import type { Channel } from '@/models/channel';

/** The route that shows a channel. */
export const channelRoute = ({ type }: Channel): 'Devozor' | 'Catalog' =>
  type === 'AC' ? 'Devozor' : 'Catalog';
