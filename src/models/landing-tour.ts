/** The published file that fills the landing screen; the intro tour shows its pages too. */
export interface LandingTour {
  data: LandingPage[];
  /** Pages advance by themselves. */
  shouldAutoSwitch?: boolean;
  /** How many seconds a picture stays; none or 0: until the person moves on. */
  imageAutoScrollTime?: number;
  isLogoVisible?: boolean;
  /** By language. */
  title?: Record<string, string>;
  subtitle?: Record<string, string>;
}

export interface LandingPage {
  url: string;
  isVideo?: boolean;
}

/** The pages that have something to show. */
export const usablePages = (file: Partial<LandingTour> | null): LandingPage[] =>
  Array.isArray(file?.data) ? file.data.filter((page) => typeof page?.url === 'string') : [];
