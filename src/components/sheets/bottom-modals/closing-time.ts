import { isIOS } from '@/theme/metrics';

/** iOS opens no dialog while another one is closing: what may open one waits this long. In milliseconds. */
export const CLOSING_TIME = isIOS ? 400 : 0;
