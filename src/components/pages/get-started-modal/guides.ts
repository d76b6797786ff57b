/** The published guides and what of them shows where. */

import type { BannerEntry } from '@/models/discover-layout-item';

export interface Guide extends BannerEntry {
  /** For people who hear the screen: the words for the eye are in the picture. */
  title?: string;
  /** Left out of the section at Home. */
  hidden?: boolean;
  /** Stands for the intro tour, which is a screen of its own. */
  openGetStartedModal?: boolean;
  /** Listed among the help for playing on a TV. */
  showInPopup?: boolean;
  newThumbnailURL?: string;
  /** "webView" or "video"; any other is a picture. */
  type?: string;
}

export interface GuidesFile {
  title?: string;
  subtitle?: string;
  boldTitle?: boolean;
  buttonText?: string;
  data?: Guide[];
}

const MAX_IN_SECTION = 5;

export const getSectionGuides = (guides: Guide[]) =>
  guides.filter(({ hidden }) => !hidden).slice(0, MAX_IN_SECTION);

export const getPages = (guides: Guide[]) => guides.filter(({ openGetStartedModal }) => !openGetStartedModal);

/** A guide without a picture has none. */
export const hasCard = ({ thumbnailURL }: Guide) => Boolean(thumbnailURL);
