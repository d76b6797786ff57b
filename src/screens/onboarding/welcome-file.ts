import type { TextByLanguage } from '@/models/discover-layout-item';

export interface WelcomeSlideContent {
  /** "image", "large-image" or "video"; with any other value only the texts are shown. */
  type: string;
  uri?: string;
  title?: TextByLanguage;
  subtitle?: TextByLanguage;
  isPartnersLogosVisible?: boolean;
  additionalText?: TextByLanguage;
}

/** Published file with the content of the welcome screen. */
export interface WelcomeFile {
  data?: WelcomeSlideContent[];
}
