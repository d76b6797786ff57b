import { createContext, use } from 'react';

import type { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import type { Member } from '@/models/member';

import type { MemberContent } from './use-member-content';

export type MemberOrigins = (typeof ANALYTICS_ORIGINS.MEMBER)[keyof typeof ANALYTICS_ORIGINS.MEMBER];

/** What the page shares with its tabs. */
interface MemberValue extends MemberContent {
  member: Member;
  /** False for a private member, of whom nothing shows. */
  isOpenToViewer: boolean;
  isSignedIn: boolean;
  /** What the page's parts are called in analytics; nothing where the way to it has no names. */
  origins?: MemberOrigins;
}

const MemberContext = createContext<MemberValue | null>(null);
export const MemberProvider = MemberContext.Provider;

export function useMember(): MemberValue {
  const value = use(MemberContext);
  if (!value) throw new Error('The tabs of a member stand inside the page');
  return value;
}
