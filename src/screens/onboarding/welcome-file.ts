import type { TextByLanguage } from '@/models/discover-layout-item';

export interface WelcomeSlideContent {
  /** "image", "large-image" or "video"; any other shows its texts only. */
  type: string;
  uri?: string;
  title?: TextByLanguage;
  subtitle?: TextByLanguage;
  isPartnersLogosVisible?: boolean;
  additionalText?: TextByLanguage;
}

/** The published file that fills the welcome screen. */
export interface WelcomeFile {
  data?: WelcomeSlideContent[];
}
