/** The published guides, and which of them are shown where. */

import type { BannerEntry } from '@/models/discover-layout-item';

export interface Guide extends BannerEntry {
  /** For screen readers: the visible text is part of the picture. */
  title?: string;
  /** Not shown in the section at Home. */
  hidden?: boolean;
  /** Opens the intro tour, which is a screen of its own. */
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

/** A guide without a picture has no card. */
export const hasCard = ({ thumbnailURL }: Guide) => Boolean(thumbnailURL);
