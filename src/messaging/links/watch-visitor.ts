import { store } from '@/store/store';

/** Gives what tells whether somebody has signed in since. Home then opens the link anew, and this time is over. */
export function watchVisitor(): () => boolean {
  const visitor = store.getState().userData.id;
  return () => store.getState().userData.id !== visitor;
}
