/** The chat with the support team. */
import { recordForService } from '../service-records';

export interface ChatMember {
  email: string;
  userId: string;
  name?: string;
  customAttributes?: Record<string, string | number | boolean | null>;
}

const call = async (name: string, value?: unknown): Promise<void> =>
  recordForService('support-chat', { call: name, value });

export const setChatLauncherVisible = (visible: boolean) => call('setLauncherVisible', visible);
export const setChatMessagesVisible = (visible: boolean) => call('setMessagesVisible', visible);

/** Opens the local service's page that replaces the chat's window. */
async function openWindow(name: string, path: string) {
  window.open(path, '_blank', 'noopener');
  await call(name);
}

export const openSupportMessenger = () => openWindow('open', '/support-chat');
/** Opens the chat with a new message. */
export const writeToSupport = () => openWindow('compose', '/support-chat/new');
export const signInToChat = (member: ChatMember) => call('signIn', member);
export const signOutOfChat = () => call('signOut');

/** Shows the support message whose notification the user tapped. */
export const takeUpChatMessage = () => call('takeUpMessage');

/** Reports taps on the chat's notifications, including the one that launched the app. Android only. */
export function onChatNotificationTap(_listener: (notice: Record<string, unknown>) => void): () => void {
  return () => undefined;
}
