import type { AgeRating } from './artwork';

/** A person or an organisation as others see it. */
export interface Member {
  id: number;
  /** The name in the member's address. */
  url: string;
  display_name: string;
  /** Protocol-relative; empty when there is no picture. */
  profile_path?: string;
  country?: string;
  /** "1" artist, "2" collector, "3" curator, "4" art fan, "5" organisation; the first one counts. */
  titles?: string[];
  role_id?: number;
  organization_type?: string;
  organization_type_other?: string;
  about?: string;
  visible?: boolean;
  featured?: boolean;
  official_account?: boolean;
  website_link?: string | null;
  facebook_link?: string | null;
  twitter_link?: string | null;
  tumblr_link?: string | null;
  linkedin_link?: string | null;
  instagram_link?: string | null;
  blog_link?: string | null;
  behance_link?: string | null;
}

/** A followed member; when followed from a work, only the id is known. */
export type FollowedMember = Pick<Member, 'id'> & Partial<Member>;

/** The signed-in person's own record. */
export interface User extends Member {
  token?: string;
  email: string;
  username?: string;
  first_name: string;
  last_name: string;
  /** Set by the app: the first entry of `titles`. */
  title?: string;
  verified?: boolean;
  test_account?: boolean | 0 | 1;
  credits_balance?: number;
  created?: string;
  /** The person's own filter: works with a higher rating are covered. */
  restricted?: AgeRating | 'ALL';
  /** Set by the app: whether the service knows `restricted`, which is only sent with the next edit of the profile. */
  isFilterKnown?: boolean;
  industry?: string;
  industry_short_name?: string;
  contact_phone?: string;
  contact_name?: string;
  contact_email?: string;
  contact_title?: string;
  age_range?: string;
  gender?: string;
  city?: string;
}
