/** What is to be looked at: set by the command, or else all screens of a usual phone. */
import { Platform } from 'react-native';

import type { View } from './paint/page';
import { createPhone, type Phone } from './phone';

export interface Order {
  phone: Phone;
  /** The names of screens, or files that lead to others; all when absent. */
  screens?: string[];
  /** Absent if none are to be taken. */
  pictures?: { folder: string; browser?: string };
  view: View;
}

export const order: Order = process.env.PHONE_LOOK
  ? JSON.parse(process.env.PHONE_LOOK)
  : { phone: createPhone({ os: Platform.OS as Phone['os'] }), view: {} };
