import { createContext, use } from 'react';

import type { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import type { Member } from '@/models/member';

import type { MemberContent } from './use-member-content';

export type MemberOrigins = (typeof ANALYTICS_ORIGINS.MEMBER)[keyof typeof ANALYTICS_ORIGINS.MEMBER];

/** What the page shares with its tabs. */
interface MemberValue extends MemberContent {
  member: Member;
  /** False for private members, whose content is hidden. */
  isOpenToViewer: boolean;
  isSignedIn: boolean;
  /** The names of the page's parts in analytics; absent if the page's origin has none. */
  origins?: MemberOrigins;
}

const MemberContext = createContext<MemberValue | null>(null);
export const MemberProvider = MemberContext.Provider;

export function useMember(): MemberValue {
  const value = use(MemberContext);
  if (!value) throw new Error('The tabs of a member stand inside the page');
  return value;
}
