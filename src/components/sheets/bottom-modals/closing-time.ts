import { isIOS } from '@/theme/metrics';

/** iOS can't open a modal while another one is closing: wait this long before opening the next. In milliseconds. */
export const CLOSING_TIME = isIOS ? 400 : 0;
