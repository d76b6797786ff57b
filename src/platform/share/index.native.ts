import { Share } from 'react-native';

import type { ShareContent } from './index';

export type { ShareContent };

export async function share({ title, message, url }: ShareContent): Promise<boolean> {
  const content = url ? { title, message, url } : { title, message: message ?? '' };
  const { action } = await Share.share(content);
  return action === Share.sharedAction;
}
