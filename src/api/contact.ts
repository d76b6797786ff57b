import { getAPIVersion, getENV } from '@/environment/environment';

import { post } from './post';
import { isAccepted } from './reply';

/** Sends a message to the support team. Returns whether it reached the service. */
export async function sendMessage(
  name: string,
  email: string,
  additionalEmail: string,
  message: string,
  type: 'support' | 'feedback' = 'support',
): Promise<boolean> {
  const reply = await post('/system/sendContactMessage/', {
    type,
    name,
    email,
    auth: true,
    additionalEmail,
    message,
    env: getENV(),
    version: getAPIVersion(),
  });
  return isAccepted(reply);
}
