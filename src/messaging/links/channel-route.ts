import type { Channel } from '@/models/channel';
import type { RouteName } from '@/routes/route-names';

/** The route that shows a channel. */
export const channelRoute = ({ type }: Channel): RouteName => (type === 'AC' ? 'Devozor' : 'Catalog');
