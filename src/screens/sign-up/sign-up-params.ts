import type { SocialProvider } from '@/api/account';

/** Params gathered by the sign-up steps; each adds its answer and passes them on. */
export interface SignUpParams {
  /** Missing if a social account doesn't provide it. */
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
