import type { RecordNews } from '@/models/record-news';

import { createAction } from './build-slice';

/**
 * Something became of a record of the service. Every slice that holds copies answers with `withNews`; whoever changes or
 * deletes a record says so with `tellChanged` or `tellGone`.
 */
export const recordNews = createAction<RecordNews>('RECORD_NEWS');
