import type { SocialProvider } from '@/api/account';

/** What the steps of signing up have gathered; each hands it on with its own answer added. */
export interface SignUpParams {
  /** Absent when a social account doesn't tell it. */
  email?: string;
  /** Null for a social account. */
  password?: string | null;
  provider?: SocialProvider;
  /** The person's id at the provider. */
  oid?: string;
  accessToken?: string;
  fname?: string;
  lname?: string;
  country?: string;
  /** The kind of member, "1" to "5". */
  title?: string;
  /** Null: the organisation's form asks for it. */
  orgType?: string | null;
}
