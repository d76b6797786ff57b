import type { RecordNews } from '@/models/record-news';

import { createAction } from './build-slice';

/**
 * A record of the service was changed or deleted. Every slice with copies handles this with `withNews`;
 * dispatch it with `tellChanged` or `tellGone`.
 */
export const recordNews = createAction<RecordNews>('RECORD_NEWS');
